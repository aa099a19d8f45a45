/*
 * Ingredient shop slot that passes 0 to the shared base.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class MapSlotEffect_IngredientShop1() : MapSlotEffect_IngredientShopBase(0);
