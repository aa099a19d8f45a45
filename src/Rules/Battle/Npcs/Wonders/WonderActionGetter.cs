namespace ZarnGame;

/// <summary>What each type of wonder does for its owners when a player stops at it.</summary>
public partial class WonderActionGetter
{
    public static WonderActionGetter Instance { get; } = new();

    public List<DisplayActionBase> OnStay(PlayerBase player, BattleModel model, WonderSundry wonder) => throw new NotImplementedException();

    /// <summary>The offer to raise the wonder.</summary>
    public List<DisplayActionBase> OnStay_GetUpgradeList(PlayerBase player, BattleModel model, WonderSundry wonder) =>
        throw new NotImplementedException();

    /// <summary>In place of the offers, in an AI's simulation.</summary>
    public List<DisplayActionBase> OnStay_AI_AutoLevelUp(PlayerBase player, BattleModel model, WonderSundry wonder) =>
        throw new NotImplementedException();
}
