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
🌴 29.95 | Ajwa Dates | تمر عجوة | 500 g
## vegetables | 🥦 | Vegetables | الخضروات | bustanello nakhlora
🍅 5.25 | Vine Tomatoes | طماطم بالعنقود | 1 kg
🥒 4.5 | Cucumbers | خيار | 1 kg
🥕 4.25 | Carrots | جزر | 1 kg
🥔 3.95 | Potatoes | بطاطس | 1 kg
🧅 3.5 | Red Onions | بصل أحمر | 1 kg
🧄 4.95 | Garlic | ثوم | 250 g
🫑 8.5 | Mixed Bell Peppers | فلفل رومي مشكل | 500 g
🌶️ 3.95 | Green Chillies | فلفل حار | 100 g
🥦 7.95 | Broccoli | بروكلي | 500 g
🥬 5.95 | Romaine Lettuce | خس روماني | 1 pc
🍆 5.5 | Aubergines | باذنجان | 1 kg
🌽 6.5 | Sweetcorn | ذرة حلوة | 2 pcs
🍄 8.95 | Button Mushrooms | فطر طازج | 250 g
🥑 12.95 | Ripe Avocados | أفوكادو ناضج | 2 pcs
🍠 6.95 | Sweet Potatoes | بطاطا حلوة | 1 kg
🌿 1.95 | Fresh Mint | نعناع طازج | 100 g
🫛 9.5 | Garden Peas | بازلاء خضراء | 250 g
🫚 6.5 | Fresh Ginger | زنجبيل طازج | 200 g
## dairy | 🥛 | Dairy | الألبان | halivo sabahina
🥛 6.25 | Full-Fat Milk | حليب كامل الدسم | 1 L
🥛 11.5 | Low-Fat Milk | حليب قليل الدسم | 2 L
🥛 5.75 | Laban | لبن | 1 L
🥣 7.5 | Greek Yoghurt | زبادي يوناني | 500 g
🧀 18.95 | Akkawi Cheese | جبنة عكاوي | 400 g
🧀 14.5 | Cheddar Slices | شرائح شيدر | 200 g
🧀 16.95 | Halloumi | جبنة حلوم | 250 g
🧈 13.95 | Unsalted Butter | زبدة غير مملحة | 200 g
🥚 17.5 | Free-Range Eggs | بيض من دجاج حر | 15 pcs
🥚 28.95 | Large Brown Eggs | بيض بني كبير | 30 pcs
🍮 4.95 | Caramel Custard | كريم كراميل | 100 g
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
## meat | 🥩 | Meat & Fish | لحوم وأسماك | zadora bahrilo
🍗 21.95 | Chicken Drumsticks | أفخاذ دجاج | 900 g
🍗 27.5 | Chicken Breast Fillets | صدور دجاج | 500 g
🥩 44.95 | Beef Ribeye Steak | ستيك ريب آي | 300 g
🥩 32.95 | Minced Lamb | لحم غنم مفروم | 500 g
🍖 58.95 | Lamb Shanks | موزات غنم | 1 kg
🐟 36.5 | Sea Bream | سمك دنيس | 600 g
🍣 42.95 | Salmon Fillet | فيليه سلمون | 300 g
🦐 34.95 | Peeled Prawns | روبيان مقشر | 400 g

# pantry | 🍝 | Pantry | مؤونة المطبخ
## staples | 🍚 | Rice & Pasta | أرز ومعكرونة | zadora qamhaya
🍚 32.95 | Extra-Long Basmati Rice | أرز بسمتي طويل الحبة | 5 kg
🍚 11.95 | Calrose Rice | أرز كالروز | 1 kg
🍝 5.95 | Spaghetti | سباغيتي | 500 g
🍜 9.5 | Instant Noodles | نودلز سريعة التحضير | 5 pcs
🫘 7.25 | Red Lentils | عدس أحمر | 1 kg
🫘 6.5 | Chickpeas | حمص حب | 800 g
🌾 8.95 | All-Purpose Flour | طحين متعدد الاستعمالات | 2 kg
## cooking | 🫒 | Cooking | الطبخ | zadora bustanello
🫒 34.95 | Extra Virgin Olive Oil | زيت زيتون بكر ممتاز | 750 ml
🌻 17.95 | Sunflower Oil | زيت دوار الشمس | 1.5 L
🧂 2.5 | Fine Sea Salt | ملح بحري ناعم | 700 g
🌶️ 6.95 | Seven Spices | سبع بهارات | 100 g
🍅 4.25 | Tomato Paste | معجون طماطم | 400 g
🍯 29.95 | Sidr Honey | عسل السدر | 250 g
🥫 6.5 | Foul Medames | فول مدمس | 400 g
🫙 12.5 | Tahini | طحينة | 500 g
## breakfast | 🥣 | Breakfast | الإفطار | sabahina qamhaya
🥣 15.95 | Honey Oat Granola | جرانولا الشوفان بالعسل | 500 g
🌽 13.5 | Corn Flakes | رقائق الذرة | 375 g
🥜 17.95 | Crunchy Peanut Butter | زبدة فول سوداني مقرمشة | 340 g
🍓 9.95 | Strawberry Jam | مربى الفراولة | 450 g
🥞 12.95 | Pancake Mix | خليط البان كيك | 500 g
🧇 16.5 | Frozen Waffles | وافل مجمد | 8 pcs

# treats | 🍫 | Snacks & Drinks | المسليات والمشروبات
## snacks | 🍿 | Snacks | المسليات | snakkoo zadora
🍟 5.5 | Sea Salt Potato Chips | رقائق بطاطس بملح البحر | 160 g
🍿 7.95 | Butter Popcorn | فشار بالزبدة | 3 pcs
🥨 8.5 | Mini Pretzels | بريتزل صغير | 200 g
🥜 19.95 | Roasted Mixed Nuts | مكسرات محمصة مشكلة | 300 g
🌰 22.5 | Roasted Chestnuts | كستناء محمصة | 200 g
🍘 6.95 | Rice Cakes | كعك الأرز | 100 g
## sweets | 🍫 | Sweets | الحلويات | snakkoo sabahina
🍫 8.95 | Milk Chocolate Bar | لوح شوكولاتة بالحليب | 100 g
🍫 12.5 | Dark Chocolate 70% | شوكولاتة داكنة 70% | 100 g
🍪 9.5 | Chocolate Chip Cookies | كوكيز برقائق الشوكولاتة | 180 g
🍬 6.5 | Fruit Chews | حلوى مضغ بالفواكه | 150 g
🍭 3.95 | Swirl Lollipops | مصاصات ملونة | 5 pcs
🍦 18.95 | Vanilla Ice Cream | آيس كريم فانيليا | 1 L
🍨 16.5 | Pistachio Gelato | جيلاتو الفستق | 500 ml
## drinks | 🥤 | Drinks | المشروبات | fizzimo halivo
💧 9.95 | Spring Water | مياه ينابيع | 12 x 500 ml
🥤 11.5 | Sparkling Lemon Drink | مشروب ليمون غازي | 6 x 330 ml
🧃 7.5 | Mango Nectar | نكتار المانجو | 1 L
🍊 14.95 | Fresh Orange Juice | عصير برتقال طازج | 1 L
🍹 12.95 | Tropical Fruit Punch | كوكتيل فواكه استوائي | 1.5 L
🧋 8.5 | Iced Milk Tea | شاي حليب مثلج | 350 ml
🧉 13.95 | Mint Lemonade | ليمون بالنعناع | 750 ml
## hot-drinks | ☕ | Tea & Coffee | شاي وقهوة | sabahina nakhlora
☕ 26.95 | Arabic Coffee with Cardamom | قهوة عربية بالهيل | 250 g
☕ 32.5 | Espresso Beans | حبوب إسبريسو | 500 g
🍵 12.95 | Green Tea | شاي أخضر | 50 bags
🫖 15.5 | Karak Tea Mix | خليط شاي كرك | 400 g

# care | 🧼 | Home & Care | المنزل والعناية
## cleaning | 🧽 | Cleaning | التنظيف | nazifo softelya
🧺 39.95 | Laundry Liquid | سائل غسيل | 3 L
🫧 9.5 | Dishwashing Liquid | سائل جلي | 750 ml
🧽 6.95 | Scouring Sponges | إسفنج جلي | 6 pcs
🧻 18.95 | Kitchen Rolls | مناديل مطبخ | 4 rolls
🧻 24.95 | Toilet Rolls | ورق تواليت | 12 rolls
🗑️ 12.5 | Bin Bags, 50 L | أكياس قمامة، 50 لتر | 30 bags
🧴 13.95 | Surface Cleaner | منظف أسطح | 1 L
💡 15.5 | LED Bulb, Warm White | لمبة ليد بيضاء دافئة | 2 pcs
🔋 17.95 | AA Batteries | بطاريات AA | 8 pcs
## personal | 🪥 | Personal Care | العناية الشخصية | softelya sahrelle
🧼 11.95 | Hand Soap | صابون يدين | 500 ml
🪥 14.5 | Soft Toothbrushes | فرش أسنان ناعمة | 3 pcs
🦷 12.95 | Mint Toothpaste | معجون أسنان بالنعناع | 125 ml
🧴 21.95 | Shower Gel | جل استحمام | 750 ml
🩹 8.95 | Fabric Plasters | لاصقات جروح | 20 pcs
🪒 19.95 | Disposable Razors | شفرات حلاقة | 5 pcs
## baby-care | 👶 | Baby | الطفل | bambilu softelya
👶 54.95 | Nappies, Size 4 | حفاضات، مقاس 4 | 60 pcs
🧻 9.95 | Baby Wipes | مناديل مبللة للأطفال | 72 pcs
🍼 42.5 | Follow-On Milk | حليب متابعة | 400 g
🥕 5.95 | Carrot and Apple Purée | هريس الجزر والتفاح | 120 g
## pet-food | 🐾 | Pet Food | الحيوانات | pawliko zadora
🐱 34.95 | Dry Cat Food, Chicken | طعام قطط جاف بالدجاج | 2 kg
🐶 49.95 | Dry Dog Food, Lamb | طعام كلاب جاف بلحم الغنم | 3 kg
🐟 4.5 | Tuna in Jelly for Cats | تونة بالجيلي للقطط | 85 g
`;
