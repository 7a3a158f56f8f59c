/**
 * The restaurants, by kitchen. Those of one kitchen cook the same dishes, each at its own price:
 *
 *     # kitchen | picture | English | Arabic
 *     @ restaurant | Arabic name | minutes | price level
 *     ## course | Arabic
 *     picture price in dirhams | English | Arabic
 */
export const kitchens = `
# burgers | 🍔 | Burgers | برجر
@ Smoke & Salt Burgers | سموك آند سولت برجر | 25 | 2
@ Bunyard | بنيارد | 30 | 1
@ Double Dune | دبل ديون | 35 | 3
## Burgers | برجر
🍔 34 | Classic Smash Burger | برجر سماش كلاسيك
🍔 42 | Truffle Mushroom Burger | برجر الفطر بالكمأة
🍗 36 | Crispy Chicken Burger | برجر دجاج مقرمش
🧆 38 | Garden Falafel Burger | برجر فلافل نباتي
## Sides & Shakes | أطباق جانبية وميلك شيك
🍟 14 | Skin-On Fries | بطاطس بقشرها
🧅 16 | Onion Rings | حلقات البصل
🥤 22 | Date Milkshake | ميلك شيك التمر

# pizza | 🍕 | Pizza & Pasta | بيتزا وباستا
@ Forno Marmara | فورنو مرمرة | 35 | 2
@ Slice of Creek | سلايس أوف كريك | 25 | 1
@ Nonna Samira | نونا سميرة | 40 | 3
## Pizza | بيتزا
🍕 39 | Margherita | مارغريتا
🍕 49 | Spicy Beef Pepperoni | بيبروني لحم حار
🍕 46 | Four Cheeses | أربع أجبان
## Pasta | باستا
🍝 42 | Spaghetti Bolognese | سباغيتي بولونيز
🍝 45 | Penne Rosé with Prawns | بيني روزيه بالروبيان
🥗 29 | Rocket and Parmesan Salad | سلطة جرجير وبارميزان
🍰 26 | Tiramisu | تيراميسو

# arabic | 🥙 | Arabic Grill | مشاوي
@ Beit Al Fahm | بيت الفحم | 30 | 2
@ Shawarma Station 9 | محطة شاورما 9 | 20 | 1
@ Layali Grill | ليالي جريل | 40 | 3
## Grill | مشاوي
🍢 44 | Mixed Grill Plate | طبق مشاوي مشكلة
🍗 36 | Half Charcoal Chicken | نصف دجاجة على الفحم
🥙 14 | Chicken Shawarma Wrap | ساندويش شاورما دجاج
🥙 17 | Beef Shawarma Wrap | ساندويش شاورما لحم
## Mezze | مقبلات
🧆 16 | Falafel, 8 Pieces | فلافل، 8 حبات
🥗 19 | Fattoush | فتوش
🫓 18 | Hummus with Warm Bread | حمص مع خبز ساخن

# mandi | 🍛 | Mandi & Rice | مندي وأرز
@ Qasr Al Mandi | قصر المندي | 45 | 2
@ Hadramout Pot | قدر حضرموت | 35 | 1
## Rice | أطباق الأرز
🍗 38 | Chicken Mandi | مندي دجاج
🍖 58 | Lamb Mandi | مندي لحم
🍛 36 | Chicken Kabsa | كبسة دجاج
🍤 52 | Prawn Machboos | مجبوس روبيان
## Extras | إضافات
🥣 9 | Daqoos Sauce | صلصة الدقوس
🍮 15 | Mahalabia | مهلبية

# egyptian | 🍲 | Egyptian | مصري
@ Koshary El Balad Corner | ركن كشري البلد | 25 | 1
@ Om Zeina's Kitchen | مطبخ أم زينة | 35 | 2
## Mains | أطباق رئيسية
🍲 18 | Koshary, Large | كشري كبير
🫘 12 | Foul with Tahini | فول بالطحينة
🥘 39 | Molokhia with Chicken | ملوخية بالدجاج
🫓 29 | Hawawshi | حواوشي
## Desserts | حلويات
🍮 14 | Om Ali | أم علي
🍚 12 | Rice Pudding | أرز بلبن

# indian | 🍛 | Indian | هندي
@ Masala Mandala | ماسالا ماندالا | 35 | 2
@ Tiffin Lane | تيفن لين | 25 | 1
@ Saffron Courtyard | ساحة الزعفران | 45 | 3
## Curries | كاري
🍛 36 | Butter Chicken | دجاج بالزبدة
🍛 32 | Paneer Tikka Masala | بانير تيكا ماسالا
🍚 34 | Hyderabadi Chicken Biryani | برياني دجاج حيدر آبادي
## Street Food | أكلات الشارع
🥟 14 | Vegetable Samosas, 4 Pieces | سمبوسة خضار، 4 حبات
🫓 7 | Garlic Naan | نان بالثوم
🥭 16 | Mango Lassi | لاسي المانجو

# asian | 🍣 | Sushi & Asian | سوشي وآسيوي
@ Kaze Roll House | كازي رول هاوس | 35 | 3
@ Wok Avenue | ووك أفينيو | 25 | 2
@ Little Steamer | ليتل ستيمر | 30 | 1
## Sushi | سوشي
🍣 48 | Salmon Nigiri, 8 Pieces | نيغيري سلمون، 8 قطع
🍣 42 | Crispy Prawn Roll | رول الروبيان المقرمش
## Wok & Noodles | ووك ونودلز
🍜 38 | Beef Ramen | رامن لحم
🥡 34 | Chicken Chow Mein | تشاو مين دجاج
🥟 28 | Steamed Dumplings, 6 Pieces | دمبلنغ مطهو بالبخار، 6 قطع
🍚 19 | Egg Fried Rice | أرز مقلي بالبيض

# healthy | 🥗 | Healthy | صحي
@ Leaf & Grain | ليف آند غرين | 25 | 2
@ Bowl Theory | بول ثيوري | 20 | 3
## Bowls | أطباق
🥗 39 | Grilled Chicken Quinoa Bowl | طبق كينوا بالدجاج المشوي
🥑 42 | Salmon and Avocado Bowl | طبق سلمون وأفوكادو
🥗 34 | Halloumi and Fig Salad | سلطة حلوم وتين
🍓 29 | Açaí Berry Bowl | طبق أساي بالتوت
🧃 19 | Green Juice | عصير أخضر

# breakfast-house | 🥞 | Breakfast | فطور
@ Sunny Side Majlis | ساني سايد مجلس | 30 | 2
@ Flour & Foam | فلاور آند فوم | 25 | 2
## Breakfast | فطور
🍳 32 | Shakshuka with Feta | شكشوكة بالفيتا
🥞 34 | Buttermilk Pancakes | بان كيك باللبن
🥐 16 | Almond Croissant | كرواسون باللوز
🥯 27 | Smoked Salmon Bagel | بيغل سلمون مدخن
☕ 19 | Flat White | فلات وايت

# sweets-house | 🍰 | Desserts | حلويات
@ Kunafa Cloud | سحابة الكنافة | 25 | 2
@ The Pistachio Room | غرفة الفستق | 30 | 3
@ Scoop Souq | سكوب سوق | 20 | 1
## Desserts | حلويات
🍰 29 | Nabulsi Kunafa | كنافة نابلسية
🍪 18 | Pistachio Cookies, 3 Pieces | كوكيز الفستق، 3 قطع
🍨 22 | Saffron Ice Cream, 2 Scoops | آيس كريم الزعفران، كرتان
🧁 16 | Rose Cupcake | كب كيك الورد
🍩 24 | Luqaimat with Date Syrup | لقيمات بدبس التمر

# coffee-house | ☕ | Coffee & Juice | قهوة وعصائر
@ Hilo Coffee Roasters | هيلو لتحميص القهوة | 20 | 2
@ Juice Wadi | وادي العصائر | 15 | 1
## Drinks | مشروبات
☕ 18 | Spanish Latte | سبانيش لاتيه
🧋 22 | Brown Sugar Bubble Tea | شاي الفقاعات بالسكر البني
🍹 17 | Avocado Juice with Honey | عصير أفوكادو بالعسل
🍵 16 | Karak Chai | شاي كرك
🍪 12 | Sea Salt Cookie | كوكيز بملح البحر

# seafood-house | 🦐 | Seafood | مأكولات بحرية
@ Pearl Net | شبكة اللؤلؤ | 40 | 3
@ Harbour Fry | هاربر فراي | 30 | 2
## Seafood | مأكولات بحرية
🐟 56 | Grilled Sea Bream | دنيس مشوي
🍤 46 | Fried Prawns | روبيان مقلي
🦀 62 | Crab in Garlic Butter | سلطعون بزبدة الثوم
🍟 39 | Fish and Chips | سمك وبطاطس
`;
