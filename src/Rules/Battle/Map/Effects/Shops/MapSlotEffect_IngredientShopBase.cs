namespace ZarnGame;

/// <summary>A slot that sells ingredients in a union's fight against a boss.</summary>
public abstract class MapSlotEffect_IngredientShopBase(int levelOfShop) : MapSlotEffectBase
{
    public int levelOfShop = levelOfShop;
}
