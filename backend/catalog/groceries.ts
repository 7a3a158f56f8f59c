/** What the grocery and the quick shops sell, written like the goods, with the size of the pack at the end. */
export const groceries = `
# fresh | 🥬 | Fresh Food | أغذية طازجة
## fruit | 🍎 | Fruit | الفواكه | bustanello nakhlora
🍌 6.5 | Bananas | موز | 1 kg
🍎 8.95 | Royal Red Apples | تفاح أحمر | 1 kg
🍏 9.5 | Green Apples | تفاح أخضر | 1 kg
🍊 6.95 | Navel Oranges | برتقال أبو سرة | 1 kg
🍋 5.5 | Lemons | ليمون | 500 g
🍇 12.95 | Seedless Grapes | عنب بدون بذور | 500 g
🍓 11.5 | Strawberries | فراولة | 250 g
🫐 14.95 | Blueberries | توت أزرق | 125 g
🥭 16.95 | Alphonso Mangoes | مانجو ألفونسو | 1 kg
🍍 13.5 | Sweet Pineapple | أناناس حلو | 1 pc
🍉 18.95 | Watermelon | بطيخ | 1 pc
🍈 12.5 | Rock Melon | شمام | 1 pc
🥝 9.95 | Green Kiwis | كيوي أخضر | 6 pcs
🍑 15.5 | Peaches | خوخ | 500 g
🍒 24.95 | Cherries | كرز | 250 g
🍐 10.5 | Pears | كمثرى | 1 kg
🥥 7.5 | Fresh Coconut | جوز هند طازج | 1 pc
🌴 29.95 bag | Ajwa Dates | تمر عجوة | 500 g
## vegetables | 🥦 | Vegetables | الخضروات | bustanello nakhlora
🍅 5.25 | Vine Tomatoes | طماطم بالعنقود | 1 kg
🥒 4.5 | Cucumbers | خيار | 1 kg
🥕 4.25 | Carrots | جزر | 1 kg
🥔 3.95 | Potatoes | بطاطس | 1 kg
🧅 3.5 | Golden Onions | بصل ذهبي | 1 kg
🧄 4.95 | Garlic | ثوم | 250 g
🫑 8.5 | Green Bell Peppers | فلفل رومي أخضر | 500 g
🌶️ 3.95 | Red Chillies | فلفل أحمر حار | 100 g
🥦 7.95 | Broccoli | بروكلي | 500 g
🥬 5.95 | Romaine Lettuce | خس روماني | 1 pc
🍆 5.5 | Aubergines | باذنجان | 1 kg
🌽 6.5 | Sweetcorn | ذرة حلوة | 2 pcs
🫒 8.95 | Green Olives | زيتون أخضر | 250 g
🥑 12.95 | Ripe Avocados | أفوكادو ناضج | 2 pcs
🍠 6.95 | Sweet Potatoes | بطاطا حلوة | 1 kg
🌿 1.95 | Fresh Mint | نعناع طازج | 100 g
🫛 9.5 bag | Garden Peas | بازلاء خضراء | 250 g
🫚 6.5 | Fresh Ginger | زنجبيل طازج | 200 g
## dairy | 🥛 | Dairy | الألبان | halivo sabahina
🥛 6.25 carton | Full-Fat Milk | حليب كامل الدسم | 1 L
🥛 11.5 carton | Low-Fat Milk | حليب قليل الدسم | 2 L
🥛 5.75 carton | Laban | لبن | 1 L
🥣 7.5 jar | Greek Yoghurt | زبادي يوناني | 500 g
🧀 18.95 | Akkawi Cheese | جبنة عكاوي | 400 g
🧀 14.5 | Cheddar Slices | شرائح شيدر | 200 g
🧀 16.95 | Halloumi | جبنة حلوم | 250 g
🧈 13.95 | Unsalted Butter | زبدة غير مملحة | 200 g
🥚 17.5 | Free-Range Eggs | بيض من دجاج حر | 15 pcs
🥚 28.95 | Large Brown Eggs | بيض بني كبير | 30 pcs
🍮 4.95 | Caramel Custard | كريم كراميل | 100 g
## meat | 🥩 | Meat & Fish | لحوم وأسماك | zadora bahrilo
🍗 21.95 | Chicken Drumsticks | أفخاذ دجاج | 900 g
🍗 27.5 | Marinated Drumsticks | أفخاذ دجاج متبلة | 500 g
🥩 44.95 | Beef Ribeye Steak | ستيك ريب آي | 300 g
🥩 32.95 | Lamb Leg Steaks | شرائح فخذ غنم | 500 g
🍖 58.95 | Lamb Shanks | موزات غنم | 1 kg
🐟 36.5 | Sea Bream | سمك دنيس | 600 g
🍣 42.95 | Salmon Nigiri | نيغيري السلمون | 8 pcs
🦐 34.95 | Peeled Prawns | روبيان مقشر | 400 g

# pantry | 🍝 | Pantry | مؤونة المطبخ
## bakery | 🥖 | Bakery | المخبوزات | qamhaya sabahina
🍞 5.95 | White Toast | توست أبيض | 600 g
🍞 7.5 | Multigrain Loaf | خبز متعدد الحبوب | 500 g
🫓 2.95 | Arabic Bread | خبز عربي | 6 pcs
🥐 9.95 | Butter Croissants | كرواسون بالزبدة | 4 pcs
🥖 4.5 | Baguette | باغيت فرنسي | 250 g
🥯 10.5 | Sesame Bagels | بيغل بالسمسم | 4 pcs
🍩 12.95 | Glazed Doughnuts | دونات مغطاة بالسكر | 6 pcs
🧁 14.95 | Vanilla Cupcakes | كب كيك بالفانيليا | 4 pcs
🍰 21.95 | Honey Cake | كيكة العسل | 400 g
🥧 19.5 | Apple Pie | فطيرة التفاح | 500 g
## staples | 🍚 | Rice & Pasta | أرز ومعكرونة | zadora qamhaya
🍚 32.95 bag | Extra-Long Basmati Rice | أرز بسمتي طويل الحبة | 5 kg
🍚 11.95 bag | Calrose Rice | أرز كالروز | 1 kg
🍝 5.95 bag | Spaghetti | سباغيتي | 500 g
🍜 9.5 bag | Instant Noodles | نودلز سريعة التحضير | 5 pcs
🫘 7.25 bag | Red Lentils | عدس أحمر | 1 kg
🫘 6.5 bag | Chickpeas | حمص حب | 800 g
🌾 8.95 bag | All-Purpose Flour | طحين متعدد الاستعمالات | 2 kg
## cooking | 🫒 | Cooking | الطبخ | zadora bustanello
🫒 34.95 bottle | Extra Virgin Olive Oil | زيت زيتون بكر ممتاز | 750 ml
🌻 17.95 bottle | Sunflower Oil | زيت دوار الشمس | 1.5 L
🧂 2.5 | Fine Sea Salt | ملح بحري ناعم | 700 g
🌶️ 6.95 bag | Seven Spices | سبع بهارات | 100 g
🍅 4.25 tin | Tomato Paste | معجون طماطم | 400 g
🍯 29.95 jar | Sidr Honey | عسل السدر | 250 g
🫘 6.5 tin | Foul Medames | فول مدمس | 400 g
🌰 12.5 jar | Tahini | طحينة | 500 g
## breakfast | 🥣 | Breakfast | الإفطار | sabahina qamhaya
🥣 15.95 bag | Honey Oat Granola | جرانولا الشوفان بالعسل | 500 g
🌽 13.5 box | Corn Flakes | رقائق الذرة | 375 g
🥜 17.95 jar | Crunchy Peanut Butter | زبدة فول سوداني مقرمشة | 340 g
🍓 9.95 jar | Strawberry Jam | مربى الفراولة | 450 g
🥞 12.95 box | Pancake Mix | خليط البان كيك | 500 g
🧇 16.5 box | Frozen Waffles | وافل مجمد | 8 pcs

# treats | 🍫 | Snacks & Drinks | المسليات والمشروبات
## snacks | 🍿 | Snacks | المسليات | snakkoo zadora
🍟 5.5 bag | Sea Salt Potato Chips | رقائق بطاطس بملح البحر | 160 g
🍿 7.95 box | Butter Popcorn | فشار بالزبدة | 3 pcs
🥨 8.5 bag | Mini Pretzels | بريتزل صغير | 200 g
🥜 19.95 bag | Roasted Mixed Nuts | مكسرات محمصة مشكلة | 300 g
🌰 22.5 bag | Roasted Chestnuts | كستناء محمصة | 200 g
🍘 6.95 bag | Rice Cakes | كعك الأرز | 100 g
## sweets | 🍫 | Sweets | الحلويات | snakkoo sabahina
🍫 8.95 | Milk Chocolate Bar | لوح شوكولاتة بالحليب | 100 g
🍫 12.5 | Dark Chocolate 70% | شوكولاتة داكنة 70% | 100 g
🍪 9.5 | Chocolate Chip Cookies | كوكيز برقائق الشوكولاتة | 180 g
🍬 6.5 bag | Fruit Chews | حلوى مضغ بالفواكه | 150 g
🍭 3.95 | Swirl Lollipops | مصاصات ملونة | 5 pcs
🍦 18.95 carton | Vanilla Ice Cream | آيس كريم فانيليا | 1 L
🍨 16.5 jar | Pistachio Gelato | جيلاتو الفستق | 500 ml
## drinks | 🥤 | Drinks | المشروبات | fizzimo halivo
💧 9.95 bottle | Spring Water | مياه ينابيع | 12 x 500 ml
🍋 11.5 bottle | Sparkling Lemon Drink | مشروب ليمون غازي | 6 x 330 ml
🥭 7.5 carton | Mango Nectar | نكتار المانجو | 1 L
🍊 14.95 bottle | Fresh Orange Juice | عصير برتقال طازج | 1 L
🍍 12.95 bottle | Tropical Fruit Punch | كوكتيل فواكه استوائي | 1.5 L
🧋 8.5 bottle | Iced Milk Tea | شاي حليب مثلج | 350 ml
🍋 13.95 bottle | Mint Lemonade | ليمون بالنعناع | 750 ml
## hot-drinks | ☕ | Tea & Coffee | شاي وقهوة | sabahina nakhlora
☕ 26.95 bag | Arabic Coffee with Cardamom | قهوة عربية بالهيل | 250 g
☕ 32.5 bag | Espresso Beans | حبوب إسبريسو | 500 g
🍵 12.95 box | Green Tea | شاي أخضر | 50 bags
🫖 15.5 bag | Karak Tea Mix | خليط شاي كرك | 400 g

# care | 🧼 | Home & Care | المنزل والعناية
## cleaning | 🧽 | Cleaning | التنظيف | nazifo softelya
👕 39.95 bottle | Laundry Liquid | سائل غسيل | 3 L
🫧 9.5 bottle | Dishwashing Liquid | سائل جلي | 750 ml
🧽 6.95 | Scouring Sponges | إسفنج جلي | 6 pcs
🧻 18.95 | Kitchen Rolls | مناديل مطبخ | 4 rolls
🧻 24.95 | Toilet Rolls | ورق تواليت | 12 rolls
🗑️ 12.5 box | Bin Bags, 50 L | أكياس قمامة، 50 لتر | 30 bags
🧴 13.95 | Surface Cleaner | منظف أسطح | 1 L
💡 15.5 box | LED Bulb, Warm White | لمبة ليد بيضاء دافئة | 2 pcs
🔋 17.95 box | AA Batteries | بطاريات AA | 8 pcs
## personal | 🪥 | Personal Care | العناية الشخصية | softelya sahrelle
🧼 11.95 bottle | Hand Soap | صابون يدين | 500 ml
🪥 14.5 | Soft Toothbrushes | فرش أسنان ناعمة | 3 pcs
🦷 12.95 box | Mint Toothpaste | معجون أسنان بالنعناع | 125 ml
🧴 21.95 | Shower Gel | جل استحمام | 750 ml
🩹 8.95 box | Fabric Plasters | لاصقات جروح | 20 pcs
🪒 19.95 | Disposable Razors | شفرات حلاقة | 5 pcs
## baby-care | 👶 | Baby | الطفل | bambilu softelya
👶 54.95 box | Nappies, Size 4 | حفاضات، مقاس 4 | 60 pcs
👶 9.95 box | Baby Wipes | مناديل مبللة للأطفال | 72 pcs
🍼 42.5 tin | Follow-On Milk | حليب متابعة | 400 g
🥕 5.95 jar | Carrot and Apple Purée | هريس الجزر والتفاح | 120 g
## pet-food | 🐾 | Pet Food | الحيوانات | pawliko zadora
🐱 34.95 bag | Dry Cat Food, Chicken | طعام قطط جاف بالدجاج | 2 kg
🐶 49.95 bag | Dry Dog Food, Lamb | طعام كلاب جاف بلحم الغنم | 3 kg
🐟 4.5 tin | Tuna in Jelly for Cats | تونة بالجيلي للقطط | 85 g
`;

/** The same in other packs, which only the grocer sells. */
export const otherSizes = `
Bananas | 3.75 | 500 g
Royal Red Apples | 16.5 | 2 kg
Navel Oranges | 18.95 | 3 kg
Strawberries | 19.95 | 500 g
Vine Tomatoes | 2.95 | 500 g
Potatoes | 9.5 | 3 kg
Golden Onions | 7.95 | 3 kg
Full-Fat Milk | 11.5 | 2 L
Full-Fat Milk | 2.75 | 200 ml
Low-Fat Milk | 6.25 | 1 L
Laban | 10.5 | 2 L
Greek Yoghurt | 13.5 | 1 kg
Free-Range Eggs | 8.25 | 6 pcs
Unsalted Butter | 24.95 | 400 g
Extra-Long Basmati Rice | 14.95 | 2 kg
Extra-Long Basmati Rice | 59.95 | 10 kg
Spaghetti | 10.95 | 1 kg
All-Purpose Flour | 19.5 | 5 kg
Extra Virgin Olive Oil | 18.95 | 250 ml
Sunflower Oil | 33.5 | 3 L
Spring Water | 3.25 | 1.5 L
Mango Nectar | 2.5 | 200 ml
Arabic Coffee with Cardamom | 49.95 | 500 g
Green Tea | 22.95 | 100 bags
Laundry Liquid | 18.95 | 1 L
Kitchen Rolls | 35.95 | 8 rolls
Toilet Rolls | 45.5 | 24 rolls
Nappies, Size 4 | 27.5 | 28 pcs
Dry Cat Food, Chicken | 79.95 | 5 kg
`;
