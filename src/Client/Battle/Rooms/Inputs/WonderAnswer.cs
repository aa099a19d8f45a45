namespace ZarnGame.Client;

internal static class WonderAnswer
{
    /// <summary>The automatic answer, if the player can't pay or has chosen to upgrade wonders automatically.</summary>
    /// <param name="upgradesAlone">The player's setting.</param>
    public static ConstructWonderPIAction? Find(PlayerBase owner, PlayerBase payer, SelectBuildWonderDA question, bool upgradesAlone)
    {
        var (index, level) = (question.targetWonderIndex, question.originLevel);
        if (payer.currentMana < WonderActionGetter.Instance.GetCostOfLevelUpWonder(level + 1))
            return new(owner.playerIndex, index, EWonderType.Empty, level, isNotBuild: true, wonderSkinId: "", manaNotEnoughToBuild: true);
        if (upgradesAlone && level != 0 && question.allowWonderType is [var type])
            return new(owner.playerIndex, index, type, level + 1, isNotBuild: false, owner.GetWonderSkinId(type), manaNotEnoughToBuild: false);
        return null;
    }
}
