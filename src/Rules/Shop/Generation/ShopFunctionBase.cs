namespace ZarnGame;

/// <summary>Carries out one decision of a shop rule by setting <see cref="ShopProcessData.afterResult"/>.</summary>
public abstract class ShopFunctionBase
{
    public virtual void Generate(PlayerData playerData, ShopProcessData data) => data.afterResult = null;
}

public sealed class ShopFunc_DeleteExist : ShopFunctionBase;

public sealed class ShopFunc_DoNothing : ShopFunctionBase
{
    public override void Generate(PlayerData playerData, ShopProcessData data) => data.afterResult = data.beforeResult;
}
