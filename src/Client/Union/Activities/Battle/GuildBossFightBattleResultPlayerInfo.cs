namespace ZarnGame.Client;

/// <summary>The player's block after a boss fight, which has no rating.</summary>
public class GuildBossFightBattleResultPlayerInfo : BattleResultPlayerInfo
{
    public override void SetData(PlayerBase player, FinishBattleEvent? finish, bool isSelf, bool isLoser, bool isDraw, PlayerELOChange? eloChange = null)
    {
        base.SetData(player, finish, isSelf, isLoser, isDraw, eloChange);
        ratingArea.Active = false;
    }

    public override void ScrollingELO() => AfterScrollingAnimation1();
}
