using SkiaSharp;

namespace ZarnGame.Battle;

// What the screens around the board want to know.
public partial class ClientBattleControllerBase
{
    public virtual TimeSpan GetGameTime() => finishTime - startTime;

    /// <param name="showNextTurn">Whether a new round begins with the next player.</param>
    public int GetNextTurnStartGainMana(out bool showNextTurn)
    {
        showNextTurn = runtimeModel.nextPlayer(out var next);
        return GetNextTurnStartMana(next);
    }

    /// <summary>The mana that the start of the player's next turn brings, as far as the battle has been shown.</summary>
    public int GetNextTurnStartMana(int playerIndex) => IncomeForecast.NextOf(runtimeModel, playerIndex, MaxRound);

    /// <summary>The colour of the player's side, or their own in battles of more than two.</summary>
    public SKColor Get_PlayerColor(PlayerBase player, bool isSelf)
    {
        if (!IS_MultiPlayerColorMode) return isSelf ? BattleDisplayUtilities.BATTLE_INFO_ALLY_COLOR : BattleDisplayUtilities.BATTLE_INFO_RIVAL_COLOR;
        var colors = BattleDisplayUtilities.BATTLE_INFO_COLOR_LIST;
        return colors[player.playerIndex % colors.Count];
    }

    public bool IsUseGrowthValue => false;

    public bool IsShowELOValue => battleSetting.gameMode
        is not (EGameMode.FirstTutorial or EGameMode.BattleCampaign or EGameMode.PvAISpecialSingleMode or EGameMode.GuildBossFight or EGameMode.PvPFairFight);
}
