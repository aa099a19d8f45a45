namespace ZarnGame;

/// <summary>Starts the discount on a hero's skin.</summary>
public sealed class Tutorial_QuibSkinBonus_CheatGOP() : ShopBonusStepBase(FLAG_NAME, "KorrinelSkinPackage")
{
    public const string FLAG_NAME = "QuibSkinBonus";
}
