/**
 * What the main shop sells, one product a line:
 *
 *     # department | picture | English | Arabic
 *     ## category | picture | English | Arabic | brands | options
 *     picture price in dirhams [pack] | English | Arabic
 *
 * Every brand of a category sells every line of it, at its own price. Options: "clothes", "shoes" and "kids"
 * are sizes, "tint" means that the goods come in many colours.
 */
export const goods = `
# electronics | 📱 | Electronics | إلكترونيات
## mobiles | 📱 | Mobiles | الجوالات | velqor numbrio pixoryn | tint
📱 1299 | 5G Smartphone, 6.1-inch Display, 128 GB | هاتف ذكي 5G، شاشة 6.1 بوصة، 128 جيجابايت
📱 1849 | 5G Smartphone Pro, 6.7-inch Display, 256 GB | هاتف ذكي برو 5G، شاشة 6.7 بوصة، 256 جيجابايت
📱 649 | Everyday Smartphone, Dual SIM, 64 GB | هاتف ذكي يومي بشريحتين، 64 جيجابايت
📱 2799 | 5G Smartphone Ultra, 6.9-inch Display, 512 GB | هاتف ذكي ألترا 5G، شاشة 6.9 بوصة، 512 جيجابايت
📱 449 | Rugged Smartphone, 128 GB | هاتف ذكي متين، 128 جيجابايت
## phone-accessories | 🔋 | Phone Accessories | إكسسوارات الجوالات | tavrix zentavo numbrio
🔋 89 | Power Bank, 20,000 mAh, Fast Charge | بطارية متنقلة 20000 مللي أمبير، شحن سريع
🔌 49 | USB-C Wall Charger, 30 W | شاحن حائط USB-C بقدرة 30 واط
🎧 65 | Wired Headset with Microphone | سماعة رأس سلكية مع ميكروفون
🔋 59 | Slim Power Bank, 10,000 mAh | بطارية متنقلة نحيفة 10000 مللي أمبير
## laptops | 💻 | Laptops | لابتوب | lumodra velqor pixoryn
💻 2499 | 14-inch Laptop, 16 GB Memory, 512 GB SSD | لابتوب 14 بوصة، ذاكرة 16 جيجابايت، 512 جيجابايت SSD
💻 3899 | 16-inch Creator Laptop, 32 GB Memory, 1 TB SSD | لابتوب للمبدعين 16 بوصة، ذاكرة 32 جيجابايت، 1 تيرابايت
💻 1699 | 13-inch Everyday Laptop, 8 GB Memory, 256 GB SSD | لابتوب يومي 13 بوصة، ذاكرة 8 جيجابايت، 256 جيجابايت SSD
## computer-accessories | ⌨️ | Computer Accessories | ملحقات الكمبيوتر | lumodra velqor pixoryn
⌨️ 189 | Wireless Keyboard, Arabic and English | لوحة مفاتيح لاسلكية، عربي وإنجليزي
🖱️ 79 | Silent Wireless Mouse | ماوس لاسلكي صامت
🖨️ 429 | All-in-One Wireless Printer | طابعة لاسلكية متعددة الوظائف
## audio | 🎧 | Audio | الصوتيات | tavrix lumodra zentavo | tint
🎧 349 | Noise-Cancelling Headphones | سماعات رأس عازلة للضوضاء
🎧 129 | Wireless On-Ear Headphones | سماعات رأس لاسلكية
🔊 219 | Portable Bluetooth Speaker, Splash-Proof | مكبر صوت بلوتوث محمول مقاوم للرذاذ
📻 99 | Retro FM Radio with Bluetooth | راديو FM كلاسيكي مع بلوتوث
🎙️ 259 | USB Studio Microphone | ميكروفون استوديو USB
🎤 119 | Karaoke Microphone with Speaker | ميكروفون كاريوكي بمكبر صوت
## wearables | ⌚ | Watches | الساعات الذكية | numbrio velqor stridezo | tint
⌚ 499 | Smart Watch with GPS, 45 mm | ساعة ذكية مع GPS، مقاس 45 مم
⌚ 199 | Fitness Watch with Heart Rate | ساعة لياقة مع قياس النبض
⏱️ 89 | Sports Stopwatch | ساعة إيقاف رياضية
## tv | 📺 | TVs | التلفزيونات | lumodra pixoryn velqor
📺 1299 | Retro-Style 4K Smart TV, 43-inch | تلفزيون ذكي 4K بتصميم كلاسيكي، 43 بوصة
📺 799 | Retro-Style Smart TV, 32-inch | تلفزيون ذكي بتصميم كلاسيكي، 32 بوصة
📽️ 899 | Home Cinema Projector | جهاز عرض سينما منزلي
📡 129 | Satellite Dish with Receiver | طبق استقبال مع رسيفر
## cameras | 📷 | Cameras | الكاميرات | pixoryn lumodra zentavo
📷 2299 | Mirrorless Camera with 18-45 mm Lens | كاميرا بدون مرآة مع عدسة 18-45 مم
📸 379 | Instant Print Camera | كاميرا طباعة فورية
📹 1349 | 4K Camcorder with 20x Zoom | كاميرا فيديو 4K بتقريب 20x
🔭 449 | Starter Telescope with Tripod | تلسكوب للمبتدئين مع حامل
## gaming | 🎮 | Gaming | الجيمنج | tavrix pixoryn numbrio | tint
🎮 229 | Wireless Game Controller | يد تحكم لاسلكية للألعاب
🕹️ 179 | Retro Arcade Joystick | عصا ألعاب أركيد كلاسيكية
🎧 329 | Gaming Headset with Surround Sound | سماعة ألعاب بصوت محيطي

# home | 🛋️ | Home & Kitchen | المنزل والمطبخ
## kitchen | 🍳 | Kitchen | المطبخ | baytella casblume homivra
🍳 89 | Non-Stick Frying Pan, 28 cm | مقلاة غير لاصقة، 28 سم
🍲 249 | Cast-Iron Casserole, 5 L | قدر حديد زهر، 5 لتر
🔪 129 | Chef's Knife, 20 cm | سكين شيف، 20 سم
🍽️ 199 | Dinner Set for Four, 16 Pieces | طقم عشاء لأربعة أشخاص، 16 قطعة
🫖 79 | Stoneware Teapot, 1 L | إبريق شاي خزفي، 1 لتر
☕ 29 | Stoneware Cup and Saucer | فنجان خزفي مع صحن
🥄 25 | Stainless Steel Serving Spoon | ملعقة تقديم من الستانلس ستيل
🫙 25 | Glass Storage Jar, 1 L | برطمان زجاجي للتخزين، 1 لتر
🥢 29 | Lacquered Chopsticks, 5 Pairs | عيدان طعام مطلية، 5 أزواج
🥤 35 | Tumbler with Straw, 600 ml | كوب بمصاصة، 600 مل
## household | 🧹 | Household | أدوات المنزل | voltessa homivra baytella
🌡️ 45 | Room Thermometer | ميزان حرارة للغرف
⏲️ 35 | Kitchen Timer | مؤقت مطبخ
🧹 39 | Soft-Bristle Broom | مكنسة يدوية بشعيرات ناعمة
🪭 29 | Folding Hand Fan | مروحة يد قابلة للطي
⚖️ 149 | Brass Balance Scale | ميزان نحاسي بكفتين
🗑️ 55 | Wire Waste Basket | سلة مهملات سلكية
## furniture | 🛋️ | Furniture | الأثاث | casblume baytella tiramsa | tint
🛋️ 1899 | Three-Seater Fabric Sofa | أريكة قماش بثلاثة مقاعد
🪑 249 | Dining Chair, Solid Wood | كرسي طعام من الخشب الصلب
🛏️ 1299 | Upholstered Bed Frame, Queen | إطار سرير منجد، كوين
🪞 219 | Scalloped Wall Mirror | مرآة حائط بإطار مموج
🚪 699 | Panelled Interior Door | باب داخلي بألواح خشبية
## bedding | 🛏️ | Bed & Bath | المفارش | softelya casblume homivra | tint
🛏️ 159 | Cotton Duvet Set, King | طقم لحاف قطني، كينج
🛁 2199 | Freestanding Bathtub | حوض استحمام قائم
🚿 119 | Rain Shower Head | رأس دش مطري
🧺 75 | Woven Basket with Handle | سلة منسوجة بمقبض
## decor | 🪴 | Décor | الديكور | tiramsa casblume baytella
🪴 49 | Potted Green Plant, 40 cm | نبتة خضراء بأصيص، 40 سم
🕯️ 69 | Scented Candle, Amber and Oud | شمعة معطرة بالعنبر والعود
🖼️ 129 | Framed Landscape, 50 × 70 cm | لوحة طبيعة بإطار، 50 × 70 سم
💡 45 | Smart Light Bulbs, Pack of 3 | لمبات ذكية، عبوة من 3
🕰️ 189 | Classic Mantel Clock | ساعة رف كلاسيكية
🏮 95 | Paper Lantern with Warm Light | فانوس ورقي بإضاءة دافئة
🏺 149 | Hand-Thrown Clay Vase | مزهرية فخار مصنوعة يدويًا
⏰ 59 | Twin-Bell Alarm Clock | منبه كلاسيكي بجرسين
💐 139 | Everlasting Bouquet | باقة زهور دائمة
## tools | 🧰 | Tools | العدد | motorix voltessa altimund
🧰 199 | Tool Kit, 108 Pieces | حقيبة عدد، 108 قطع
🪛 19 | Soft-Grip Screwdriver | مفك بمقبض ناعم
🔨 45 | Claw Hammer | مطرقة بمخلب
🪜 229 | Wooden Ladder, 2 m | سلم خشبي، 2 متر
🔦 65 | Rechargeable Torch | كشاف يدوي قابل للشحن
🪚 75 | Hand Saw | منشار يدوي
🪣 35 | Garden Bucket, 12 L | دلو حديقة، 12 لتر

# beauty | 💄 | Beauty & Fragrance | الجمال والعطور
## makeup | 💄 | Make-up | المكياج | rosalmi glowetto lunavelle
💄 59 | Velvet Matte Lipstick | أحمر شفاه مخملي مطفي
💅 29 | Long-Wear Nail Polish | طلاء أظافر طويل الثبات
🪞 89 | Lit Make-up Mirror | مرآة مكياج مضيئة
👝 49 | Quilted Make-up Pouch | حقيبة مكياج مبطنة
## skincare | 🧴 | Skincare | العناية بالبشرة | sahrelle rosalmi glowetto
🧴 79 | Daily Sun Cream SPF 50, 200 ml | واقي شمس يومي بعامل حماية 50، 200 مل
🧴 59 | Hydrating Body Lotion, 400 ml | لوشن مرطب للجسم، 400 مل
🌹 65 bottle | Rose Water Toner, 200 ml | تونر ماء الورد، 200 مل
🍯 55 jar | Honey Face Mask, 100 ml | قناع العسل للوجه، 100 مل
🧼 39 | Olive Oil Soap, Pack of 4 | صابون زيت الزيتون، عبوة من 4
🥥 49 jar | Coconut Body Butter, 250 ml | زبدة جوز الهند للجسم، 250 مل
## haircare | 🪮 | Haircare | العناية بالشعر | glowetto sahrelle softelya
🧴 45 | Argan Shampoo, 400 ml | شامبو الأرغان، 400 مل
🪮 29 | Wooden Detangling Comb | مشط خشبي لفك التشابك
🫒 55 bottle | Olive Hair Oil, 200 ml | زيت الزيتون للشعر، 200 مل
## fragrance | 🌸 | Fragrance | العطور | amberiq sahrelle noorvie
🌸 249 flask | Eau de Parfum, White Blossom, 100 ml | ماء عطر الزهور البيضاء، 100 مل
🪵 389 flask | Oud Perfume Oil, 12 ml | دهن العود، 12 مل
🌹 299 flask | Eau de Parfum, Taif Rose, 75 ml | ماء عطر الورد الطائفي، 75 مل
🍊 179 flask | Cologne, Bitter Orange, 100 ml | كولونيا النارنج، 100 مل
🪔 119 | Bakhoor with Burner | بخور مع مبخرة
## grooming | 🪒 | Grooming | عناية الرجل | marvento amberiq tavrix
🪒 49 | Safety Razor with 10 Blades | ماكينة حلاقة كلاسيكية مع 10 شفرات
🪵 69 bottle | Cedarwood Beard Oil, 50 ml | زيت لحية بخشب الأرز، 50 مل
🪥 19 | Soft-Bristle Toothbrush | فرشاة أسنان ناعمة

# women | 👗 | Women's Fashion | أزياء نسائية
## dresses | 👗 | Dresses | الفساتين | noorvie lunavelle tiramsa | clothes tint
👗 189 | Pleated Midi Dress | فستان ميدي بكسرات
👗 259 | Satin Evening Dress | فستان سهرة ساتان
👘 349 | Embroidered Kimono with Sash | كيمونو مطرز بحزام
🥻 299 | Silk-Blend Draped Dress | فستان ملفوف من مزيج الحرير
## women-tops | 👚 | Tops | البلوزات | lunavelle noorvie marvento | clothes tint
👚 89 | V-Neck Cotton Top | بلوزة قطنية بياقة V
🧥 279 | Belted Wool-Blend Coat | معطف من مزيج الصوف بحزام
🧣 59 | Soft Fringed Scarf | وشاح ناعم بأهداب
## women-shoes | 👠 | Women's Shoes | أحذية نسائية | lunavelle stridezo noorvie | shoes tint
👠 219 | Pointed Heels, 8 cm | حذاء بمقدمة مدببة وكعب 8 سم
🥿 129 | Leather Ballet Flats | حذاء باليه جلدي مسطح
👡 149 | Strappy Block-Heel Sandals | صندل بأشرطة وكعب عريض
👢 329 | Knee-High Boots | حذاء بوت طويل
## bags | 👜 | Bags | الحقائب | noorvie marvento lunavelle | tint
👜 299 | Structured Tote Bag | حقيبة يد كبيرة بتصميم صلب
👛 99 | Clasp Coin Purse | محفظة نقود بمشبك
👝 119 | Evening Clutch | حقيبة سهرة صغيرة
🧳 399 | Cabin Suitcase, 55 cm | حقيبة سفر للمقصورة، 55 سم
## jewellery | 💍 | Jewellery | المجوهرات | amberiq noorvie lunavelle
💍 199 | Sterling Silver Ring | خاتم فضة إسترليني
📿 89 | Amber Prayer Beads, 33 Beads | مسبحة عنبر، 33 حبة
👒 79 | Wide-Brim Sun Hat | قبعة شمس بحافة عريضة
🕶️ 159 | Polarised Sunglasses | نظارة شمسية مستقطبة

# men | 👔 | Men's Fashion | أزياء رجالية
## men-clothes | 👕 | Clothing | الملابس | marvento stridezo tiramsa | clothes tint
👕 49 | Heavy Cotton T-Shirt | تيشيرت قطن ثقيل
👔 129 | Striped Shirt with Tie | قميص مخطط مع ربطة عنق
👖 159 | Slim-Fit Jeans | بنطلون جينز ضيق
🩳 79 | Linen Shorts | شورت كتان
🧥 299 | Classic Trench Coat | معطف ترنش كلاسيكي
🧦 39 | Ankle Socks, Pack of 5 | جوارب قصيرة، عبوة من 5
## men-shoes | 👟 | Shoes | الأحذية | stridezo marvento fortivor | shoes tint
👟 249 | Cushioned Running Shoes | حذاء جري مبطن
👞 289 | Leather Derby Shoes | حذاء ديربي جلدي
🥾 349 | Waterproof Hiking Boots | حذاء للمشي الجبلي مقاوم للماء
🩴 39 | Beach Flip-Flops | شبشب للشاطئ
## men-accessories | 🧢 | Accessories | الإكسسوارات | marvento tiramsa altimund | tint
🧢 59 | Washed Cotton Cap | قبعة قطنية
🎒 179 | Commuter Backpack, 22 L | حقيبة ظهر يومية، 22 لتر
💼 429 | Leather Briefcase | حقيبة عمل جلدية
☂️ 69 | Windproof Umbrella | مظلة مقاومة للرياح

# kids | 🧸 | Baby, Kids & Toys | الأطفال والألعاب
## toys | 🧸 | Toys | الألعاب | zuzuland bambilu waraqio
🧸 79 | Cuddly Bear, 40 cm | دب محشو، 40 سم
🧩 49 | Jigsaw Puzzle, 500 Pieces | أحجية تركيب، 500 قطعة
🚂 119 | Wooden Train Set | طقم قطار خشبي
🪁 39 | Rainbow Kite | طائرة ورقية بألوان قوس قزح
🎲 19 | Jumbo Game Dice | نرد ألعاب كبير
🪀 19 | Classic Yo-Yo | يويو كلاسيكي
🤖 229 | Build-and-Code Robot | روبوت للتركيب والبرمجة
🦖 55 | Roaring Dinosaur | ديناصور يزأر
🏎️ 149 | Remote-Control Racing Car | سيارة سباق بجهاز تحكم
🪆 59 | Nesting Dolls, Set of 5 | دمى متداخلة، طقم من 5
🖍️ 25 | Wax Crayons, 24 Colours | أقلام شمع، 24 لونًا
🎨 79 | Watercolour Set, 36 Pans | طقم ألوان مائية، 36 لونًا
## baby | 🍼 | Baby | الرضّع | bambilu softelya zuzuland
🍼 45 | Anti-Colic Baby Bottle | رضاعة مضادة للمغص
🧴 35 | Gentle Baby Lotion, 300 ml | لوشن لطيف للأطفال، 300 مل
🛁 99 | Baby Bath with Shower | حوض استحمام للأطفال مع دش
🦆 19 | Floating Bath Duck | بطة عائمة للاستحمام
## kids-clothes | 🧒 | Kids' Clothing | ملابس الأطفال | bambilu stridezo zuzuland | kids tint
👕 35 | Organic Cotton T-Shirt | تيشيرت من القطن العضوي
👗 79 | Twirl Dress | فستان دوّار
🧦 25 | Striped Socks, Pack of 4 | جوارب مخططة، عبوة من 4
👟 119 | Running Trainers | حذاء رياضي للجري
## school | 🎒 | School | المدرسة | waraqio bambilu zuzuland | tint
🎒 99 | School Backpack, 16 L | حقيبة مدرسية، 16 لتر
📐 9 | Set Square, 30 cm | مثلث هندسي، 30 سم
🍱 49 | Bento Lunch Box | علبة غداء مقسمة

# sports | ⚽ | Sports & Outdoors | الرياضة والهواء الطلق
## fitness | 🏋️ | Fitness | اللياقة | fortivor stridezo altimund | tint
🥊 119 | Training Boxing Gloves | قفازات ملاكمة للتدريب
🏀 69 | Rubber Exercise Ball | كرة تمرين مطاطية
🪢 39 | Training Rope, 3 m | حبل تدريب، 3 أمتار
🩱 129 | Training Swimsuit | لباس سباحة للتدريب
🥽 59 | Anti-Fog Swim Goggles | نظارات سباحة مضادة للضباب
## team-sports | ⚽ | Ball Sports | رياضات الكرة | fortivor altimund stridezo
⚽ 79 | Match Football, Size 5 | كرة قدم للمباريات، مقاس 5
🏀 89 | Indoor and Outdoor Basketball | كرة سلة للصالات والملاعب
🏐 65 | Beach Volleyball | كرة طائرة للشاطئ
🎾 199 | Carbon Tennis Racket | مضرب تنس كربون
🏸 99 | Badminton Set for Two | طقم بادمنتون للاعبين
🏓 75 | Table Tennis Set | طقم تنس طاولة
🏏 149 | Cricket Bat, English Willow | مضرب كريكيت من خشب الصفصاف
## outdoor | ⛺ | Camping | التخييم | altimund fortivor motorix
⛺ 329 | Pop-Up Tent for Four | خيمة سريعة النصب لأربعة أشخاص
🧭 49 | Desert Compass | بوصلة صحراوية
🔦 89 | Camping Torch, 1,000 Lumens | كشاف تخييم، 1000 لومن
🎣 159 | Travel Fishing Rod | سنارة صيد للسفر
🛶 1199 | Wooden Canoe with Paddle | قارب كانو خشبي مع مجداف
## wheels | 🚲 | Bikes | الدراجات | stridezo altimund zentavo | tint
🚲 899 | City Bike, 7 Speeds | دراجة مدينة، 7 سرعات
🛴 1099 | Electric Scooter, 30 km Range | سكوتر كهربائي بمدى 30 كم
🛹 179 | Maple Skateboard | لوح تزلج من خشب القيقب
🛼 199 | Quad Roller Skates | أحذية تزلج رباعية العجلات

# books | 📚 | Books & Stationery | الكتب والقرطاسية
## reading | 📖 | Books | الكتب | waraqio tiramsa
📗 45 | Weeknight Kitchen: 90 Gulf Recipes | مطبخ كل يوم: 90 وصفة خليجية
📘 39 | The Pearl Diver's Map | خريطة غواص اللؤلؤ
📙 35 | Stories for Small Sleepers | حكايات للنائمين الصغار
📕 49 | Learn Arabic Calligraphy in 30 Days | تعلّم الخط العربي في 30 يومًا
📚 119 | Young Explorers, Box of 6 | المستكشفون الصغار، مجموعة من 6 كتب
🗺️ 59 | Illustrated Atlas of the World | أطلس العالم المصور
## stationery | ✏️ | Stationery | القرطاسية | waraqio pixoryn | tint
📓 25 | Hardcover Notebook, A5 | دفتر بغلاف صلب، A5
🖋️ 89 | Fountain Pen with Ink | قلم حبر سائل مع الحبر
📅 39 | Undated Daily Planner | مخطط يومي بدون تواريخ
✂️ 19 | Soft-Grip Scissors | مقص بمقبض ناعم
## music | 🎸 | Music | الموسيقى | zentavo tavrix
🎸 499 | Electric Guitar, Full Size | غيتار كهربائي بحجم كامل
🎹 699 | 61-Key Digital Piano | بيانو رقمي بـ 61 مفتاحًا
🥁 349 | Snare Drum with Sticks | طبلة سنير مع عصي
🎻 429 | Student Violin with Case | كمان للطلاب مع حقيبة

# pets | 🐾 | Pets | الحيوانات الأليفة
## pet-home | 🐶 | Pets | الحيوانات | pawliko homivra
🐶 49 bag | Crunchy Dog Treats, 1 kg | مكافآت مقرمشة للكلاب، 1 كجم
🐱 39 bag | Salmon Cat Treats, 500 g | مكافآت السلمون للقطط، 500 جم
🦴 29 | Chew Bone for Dogs | عظمة مضغ للكلاب
🐠 25 tin | Tropical Fish Flakes, 200 g | رقائق طعام الأسماك الاستوائية، 200 جم
🦜 29 bag | Parrot Seed Mix, 1 kg | خليط بذور للببغاوات، 1 كجم

# auto | 🚗 | Car Care | العناية بالسيارة
## car | 🚗 | Car | السيارة | motorix voltessa
🧽 15 | Car Wash Sponge | إسفنجة لغسيل السيارة
🧰 199 | Roadside Emergency Kit | حقيبة طوارئ للطريق
🧯 89 | Compact Fire Extinguisher | طفاية حريق صغيرة
🪣 35 | Car Wash Bucket, 12 L | دلو لغسيل السيارة، 12 لتر
🚗 45 bottle | Car Shampoo, 1 L | شامبو سيارات، 1 لتر
`;
