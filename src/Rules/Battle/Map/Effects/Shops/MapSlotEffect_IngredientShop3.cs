/*
 * Shop whose level 2 picks the third entry, counted from zero, of the stage's price and amount
 * lists.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class MapSlotEffect_IngredientShop3() : MapSlotEffect_IngredientShopBase(2);
