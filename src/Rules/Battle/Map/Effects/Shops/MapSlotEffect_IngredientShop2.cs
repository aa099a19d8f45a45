/*
 * Ingredient shop slot that passes 1 to the shared base.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class MapSlotEffect_IngredientShop2() : MapSlotEffect_IngredientShopBase(1);
