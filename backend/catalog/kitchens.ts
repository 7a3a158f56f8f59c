/**
 * The restaurants, by kitchen. Those of one kitchen cook the same dishes, each at its own price:
 *
 *     # kitchen | picture | English | Arabic
 *     @ restaurant | Arabic name | minutes | price level | closed
 *     ## course | Arabic
 *     picture price in dirhams | English | Arabic | what it is | the same in Arabic | choices
 */
export const kitchens = `
# burgers | 🍔 | Burgers | برجر
@ Smoke & Salt Burgers | سموك آند سولت برجر | 25 | 2
@ Bunyard | بنيارد | 30 | 1
@ Double Dune | دبل ديون | 35 | 3
## Burgers | برجر
🍔 34 | Classic Smash Burger | برجر سماش كلاسيك | Two crisp patties, melted cheddar and house pickles | شريحتان مقرمشتان وشيدر ذائب ومخلل البيت | patty burger-extras meal
🍔 42 | Truffle Mushroom Burger | برجر الفطر بالكمأة | Roasted mushrooms, Swiss cheese and truffle mayo | فطر مشوي وجبن سويسري ومايونيز الكمأة | patty burger-extras meal
🍗 36 | Crispy Chicken Burger | برجر دجاج مقرمش | Buttermilk chicken, slaw and a soft potato bun | دجاج باللبن وسلطة ملفوف وخبز بطاطس طري | heat burger-extras meal
🧆 38 | Garden Falafel Burger | برجر فلافل نباتي | Herb falafel, tahini and garden pickles | فلافل بالأعشاب وطحينة ومخللات | burger-extras meal
## Sides & Shakes | أطباق جانبية وميلك شيك
🍟 14 | Skin-On Fries | بطاطس بقشرها | Fried twice, with sea salt | مقلية مرتين مع ملح البحر | dips
🧅 16 | Onion Rings | حلقات البصل | Eight rings in a light batter | ثماني حلقات بعجينة خفيفة | dips
🥤 22 | Date Milkshake | ميلك شيك التمر | Khalas dates and vanilla ice cream | تمر خلاص وآيس كريم الفانيليا

# pizza | 🍕 | Pizza & Pasta | بيتزا وباستا
@ Forno Marmara | فورنو مرمرة | 35 | 2
@ Slice of Creek | سلايس أوف كريك | 25 | 1
@ Nonna Samira | نونا سميرة | 40 | 3
## Pizza | بيتزا
🍕🌿 39 | Margherita | مارغريتا | San Marzano tomatoes, mozzarella and basil | طماطم سان مارزانو وموزاريلا وريحان | pizza-size pizza-crust pizza-toppings
🍕 49 | Spicy Beef Pepperoni | بيبروني لحم حار | Beef pepperoni, chilli honey and mozzarella | بيبروني لحم وعسل حار وموزاريلا | pizza-size pizza-crust pizza-toppings
🍕🧀 46 | Four Cheeses | أربع أجبان | Mozzarella, gorgonzola, fontina and parmesan | موزاريلا وغورغونزولا وفونتينا وبارميزان | pizza-size pizza-crust pizza-toppings
## Pasta | باستا
🍝 42 | Spaghetti Bolognese | سباغيتي بولونيز | Beef ragù that has simmered for six hours | صلصة لحم طُهيت ست ساعات | pasta-extras
🍝 45 | Penne Rosé with Prawns | بيني روزيه بالروبيان | Tomato, cream and a little chilli | طماطم وكريمة وقليل من الفلفل الحار | pasta-extras
🥗 29 | Rocket and Parmesan Salad | سلطة جرجير وبارميزان | With cherry tomatoes and balsamic | مع طماطم كرزية وخل بلسمي
🍰 26 | Tiramisu | تيراميسو | Made this morning, with espresso | أُعدّ هذا الصباح بالإسبريسو

# arabic | 🥙 | Arabic Grill | مشاوي
@ Beit Al Fahm | بيت الفحم | 30 | 2
@ Shawarma Station 9 | محطة شاورما 9 | 20 | 1
@ Layali Grill | ليالي جريل | 40 | 3
## Grill | مشاوي
🍢 44 | Mixed Grill Plate | طبق مشاوي مشكلة | Kofta, shish tawook and lamb kebab with rice | كفتة وشيش طاووق وكباب ضأن مع الأرز | grill-side sauces
🍗 36 | Half Charcoal Chicken | نصف دجاجة على الفحم | Marinated overnight, with garlic sauce and bread | متبّل ليلة كاملة مع الثومية والخبز | grill-side sauces
🥙 14 | Chicken Shawarma Wrap | ساندويش شاورما دجاج | Straight off the spit, with pickles and garlic | من السيخ مباشرة مع المخلل والثوم | shawarma-bread shawarma-extras sauces
🥙 17 | Beef Shawarma Wrap | ساندويش شاورما لحم | With tahini, parsley and sumac onions | مع الطحينة والبقدونس والبصل بالسماق | shawarma-bread shawarma-extras sauces
## Mezze | مقبلات
🧆 16 | Falafel, 8 Pieces | فلافل، 8 حبات | With tahini and pickled turnips | مع الطحينة ومخلل اللفت
🥗 19 | Fattoush | فتوش | Crisp bread, pomegranate and purslane | خبز مقرمش ورمان وبقلة
🫓 18 | Hummus with Warm Bread | حمص مع خبز ساخن | Smooth, with olive oil and chickpeas | ناعم مع زيت الزيتون والحمص

# mandi | 🍛 | Mandi & Rice | مندي وأرز
@ Qasr Al Mandi | قصر المندي | 45 | 2
@ Hadramout Pot | قدر حضرموت | 35 | 1
## Rice | أطباق الأرز
🍗 38 | Chicken Mandi | مندي دجاج | Smoked rice and half a chicken | أرز مدخن ونصف دجاجة | rice-portion heat
🍖 58 | Lamb Mandi | مندي لحم | Shoulder that falls off the bone | كتف ضأن يذوب عن العظم | rice-portion heat
🍛 36 | Chicken Kabsa | كبسة دجاج | Rice with tomato, cardamom and dried lime | أرز بالطماطم والهيل واللومي | rice-portion heat
🍤 52 | Prawn Machboos | مجبوس روبيان | Gulf prawns and saffron rice | روبيان الخليج وأرز الزعفران | rice-portion heat
## Extras | إضافات
🥣 9 | Daqoos Sauce | صلصة الدقوس | Tomato, garlic and chilli | طماطم وثوم وفلفل حار
🍮 15 | Mahalabia | مهلبية | Milk pudding with rose water | مهلبية بماء الورد

# egyptian | 🍲 | Egyptian | مصري
@ Koshary El Balad Corner | ركن كشري البلد | 25 | 1
@ Om Zeina's Kitchen | مطبخ أم زينة | 35 | 2
## Mains | أطباق رئيسية
🍲 18 | Koshary, Large | كشري كبير | Rice, lentils, pasta and crisp onions | أرز وعدس ومكرونة وبصل مقرمش | koshary-extras heat
🫘 12 | Foul with Tahini | فول بالطحينة | Slow-cooked beans, lemon and cumin | فول على نار هادئة مع ليمون وكمون | bread
🥘 39 | Molokhia with Chicken | ملوخية بالدجاج | With rice and a squeeze of lemon | مع الأرز وعصرة ليمون
🫓 29 | Hawawshi | حواوشي | Baladi bread filled with spiced beef | خبز بلدي محشو بلحم متبّل | heat
## Desserts | حلويات
🍮 14 | Om Ali | أم علي | Warm, with nuts and cream | دافئة مع المكسرات والقشطة
🍚 12 | Rice Pudding | أرز بلبن | With cinnamon | مع القرفة

# indian | 🍛 | Indian | هندي
@ Masala Mandala | ماسالا ماندالا | 35 | 2
@ Tiffin Lane | تيفن لين | 25 | 1
@ Saffron Courtyard | ساحة الزعفران | 45 | 3
## Curries | كاري
🍛 36 | Butter Chicken | دجاج بالزبدة | Tomato, butter and fenugreek | طماطم وزبدة وحلبة | heat bread
🍛 32 | Paneer Tikka Masala | بانير تيكا ماسالا | Grilled cheese in a smoky sauce | جبن مشوي في صلصة مدخنة | heat bread
🍚 34 | Hyderabadi Chicken Biryani | برياني دجاج حيدر آبادي | Sealed and steamed, with raita | مطهو بالبخار في قدر محكم مع الرايتا | rice-portion heat
## Street Food | أكلات الشارع
🥟 14 | Vegetable Samosas, 4 Pieces | سمبوسة خضار، 4 حبات | Potato, peas and a mint dip | بطاطس وبازلاء وصلصة نعناع
🫓 7 | Garlic Naan | نان بالثوم | From the clay oven | من فرن الطين
🥭 16 | Mango Lassi | لاسي المانجو | Alphonso mango and yoghurt | مانجو ألفونسو ولبن

# asian | 🍣 | Sushi & Asian | آسيوي
@ Kaze Roll House | كازي رول هاوس | 35 | 3
@ Wok Avenue | ووك أفينيو | 25 | 2
@ Little Steamer | ليتل ستيمر | 30 | 1
## Sushi | سوشي
🍣 48 | Salmon Nigiri, 8 Pieces | نيغيري سلمون، 8 قطع | With pickled ginger and wasabi | مع زنجبيل مخلل ووسابي | sushi-extras
🍣 42 | Crispy Prawn Roll | رول الروبيان المقرمش | Avocado, cucumber and spicy mayo | أفوكادو وخيار ومايونيز حار | sushi-extras
## Wok & Noodles | ووك ونودلز
🍜 38 | Beef Ramen | رامن لحم | Twelve-hour broth and a soft egg | مرق اثنتي عشرة ساعة وبيضة طرية | noodle-extras heat
🥡 34 | Chicken Chow Mein | تشاو مين دجاج | Wok-fried noodles with spring onions | نودلز مقلية بالووك مع البصل الأخضر | noodle-extras heat
🥟 28 | Steamed Dumplings, 6 Pieces | دمبلنغ مطهو بالبخار، 6 قطع | Chicken and ginger | دجاج وزنجبيل | sushi-extras
🍚 19 | Egg Fried Rice | أرز مقلي بالبيض | With peas and sesame | مع البازلاء والسمسم

# healthy | 🥗 | Healthy | صحي
@ Leaf & Grain | ليف آند غرين | 25 | 2
@ Bowl Theory | بول ثيوري | 20 | 3
## Bowls | أطباق
🥗 39 | Grilled Chicken Quinoa Bowl | طبق كينوا بالدجاج المشوي | Make it yours | على ذوقك | bowl-base bowl-toppings bowl-dressing
🥑 42 | Salmon and Avocado Bowl | طبق سلمون وأفوكادو | Make it yours | على ذوقك | bowl-base bowl-toppings bowl-dressing
🥗 34 | Halloumi and Fig Salad | سلطة حلوم وتين | With walnuts and honey | مع الجوز والعسل | bowl-dressing
🍓 29 | Açaí Berry Bowl | طبق أساي بالتوت | Banana, granola and coconut | موز وغرانولا وجوز هند
🧃 19 | Green Juice | عصير أخضر | Apple, cucumber, celery and ginger | تفاح وخيار وكرفس وزنجبيل

# breakfast-house | 🥞 | Breakfast | فطور
@ Sunny Side Majlis | ساني سايد مجلس | 30 | 2
@ Flour & Foam | فلاور آند فوم | 25 | 2
## Breakfast | فطور
🍳 32 | Shakshuka with Feta | شكشوكة بالفيتا | Two eggs in tomato and peppers | بيضتان في الطماطم والفلفل | bread
🥞 34 | Buttermilk Pancakes | بان كيك باللبن | A stack of three with maple syrup | ثلاث طبقات مع شراب القيقب | pancake-toppings
🥐 16 | Almond Croissant | كرواسون باللوز | Baked this morning | خُبز هذا الصباح
🥯 27 | Smoked Salmon Bagel | بيغل سلمون مدخن | Cream cheese, capers and dill | جبن كريمي وكبر وشبت
☕ 19 | Flat White | فلات وايت | Double shot, velvety milk | جرعتان وحليب مخملي | cup-size milk

# sweets-house | 🍰 | Desserts | حلويات
@ Kunafa Cloud | سحابة الكنافة | 25 | 2
@ The Pistachio Room | غرفة الفستق | 30 | 3
@ Scoop Souq | سكوب سوق | 20 | 1
## Desserts | حلويات
🍰 29 | Nabulsi Kunafa | كنافة نابلسية | Hot, with stretchy cheese and pistachios | ساخنة بالجبن المطاطي والفستق
🍪 18 | Pistachio Cookies, 3 Pieces | كوكيز الفستق، 3 قطع | Soft in the middle | طرية من الداخل
🍨 22 | Saffron Ice Cream, 2 Scoops | آيس كريم الزعفران، كرتان | Or two others, as you like | أو كرتان أخريان كما تحب | ice-cream
🧁 16 | Rose Cupcake | كب كيك الورد | With rose buttercream | بكريمة الورد
🎂 145 | Celebration Cake | كيك الاحتفال | Vanilla sponge and berries, with your own words | كيك الفانيليا والتوت مع كلماتك | cake-size
🍩 24 | Luqaimat with Date Syrup | لقيمات بدبس التمر | Twelve small dumplings | اثنتا عشرة حبة

# coffee-house | ☕ | Coffee | قهوة
@ Hilo Coffee Roasters | هيلو لتحميص القهوة | 20 | 2
@ Juice Wadi | وادي العصائر | 15 | 1
## Drinks | مشروبات
☕ 18 | Spanish Latte | سبانيش لاتيه | With condensed milk | بالحليب المكثف | cup-size milk syrup
🧋 22 | Brown Sugar Bubble Tea | شاي الفقاعات بالسكر البني | Fresh milk and tapioca pearls | حليب طازج ولآلئ التابيوكا | cup-size milk
🍹 17 | Avocado Juice with Honey | عصير أفوكادو بالعسل | Thick enough for a spoon | كثيف يؤكل بالملعقة | cup-size
🍵 16 | Karak Chai | شاي كرك | Strong tea, cardamom and milk | شاي ثقيل بالهيل والحليب | cup-size
🍪 12 | Sea Salt Cookie | كوكيز بملح البحر | Dark chocolate | شوكولاتة داكنة

# seafood-house | 🦐 | Seafood | أسماك
@ Pearl Net | شبكة اللؤلؤ | 40 | 3
@ Harbour Fry | هاربر فراي | 30 | 2 | closed
## Seafood | مأكولات بحرية
🥘 56 | Sea Bream Sayadieh | صيادية الدنيس | Fish and spiced rice from one pan, with golden onions | سمك وأرز متبّل في مقلاة واحدة مع بصل ذهبي | grill-side
🍤 46 | Fried Prawns | روبيان مقلي | Crisp, with tartar sauce | مقرمش مع صلصة التارتار | grill-side dips
🍲 42 | Fisherman's Soup | شوربة الصياد | Prawns, hammour and tomato | روبيان وهامور وطماطم | bread
🍟 39 | Fish and Chips | سمك وبطاطس | Hammour in a light batter | هامور بعجينة خفيفة | dips
`;

/** What every restaurant has in its fridge. Offers leave it out. */
export const drinks = `
## Cold Drinks | مشروبات باردة
🥤 7 | Cola | كولا
🍋 14 | Mint Lemonade | ليموناضة بالنعناع
💧 4 | Water | ماء
`;
