using System.Numerics;

namespace ZarnGame.Battle;

using static BattlePlayerSelectOption;

public abstract partial class BattleBState_SkillBase
{
    private (UsingCardInput Cast, MapSlotCoordinate Slot, int Player, int Choice, string Doubt)? questioned;

    /// <summary>Why the player should think twice about a use that the rules allow. Lessons know what they want.</summary>
    protected string? Doubt => IsTutorialNow || !Card.checkUsing(Battle, CardInput).IsGeneralSuccsess() ? null
        : Card.IsDeadlyForCaster(Battle.dataModel, CardInput) ? Say("WouldKillYou")
        : Card.WouldDoNothing(Battle.dataModel, CardInput) ? Pointless : null;

    protected static string Pointless => GameOPResultCode.BattleCard_NoEffectThere.getDisplayString();

    /// <summary>Explains why the card can't be used with this input.</summary>
    /// <returns><c>null</c> if it can.</returns>
    protected string? Refusal(UsingCardInput aimed) => Card.checkUsingForKestrade(Battle, aimed) switch
    {
        var code when code.IsGeneralSuccsess() => null,
        GameOPResultCode.BattleCard_TargetNotViable =>
            MapTargetCompter.GetViableTargetResult(Battle.dataModel, aimed, Card.GetTargetType()).getDisplayString(),
        var code => code.getDisplayString(),
    };

    protected void NoteQuestion(string doubt) => questioned = QuestionOf(doubt);

    /// <summary>Whether the player has read this doubt about this very use.</summary>
    private bool IsQuestioned(string doubt) => questioned == QuestionOf(doubt);

    private (UsingCardInput, MapSlotCoordinate, int, int, string) QuestionOf(string doubt) =>
        (CardInput, CardInput.targetSlot, CardInput.targetPlayerIndex, CardInput.otherParam1, doubt);

    /// <summary>Says the doubt in place of playing the card. The same choice again plays it: quests and scores count every card.</summary>
    private void Question(string doubt)
    {
        NoteQuestion(doubt);
        // The popup of this step may have closed.
        OnStart();
        ShowMessageToPlayer($"{doubt} {Say("PlayAnyway")}");
    }

    protected void ShowRefusal(string reason)
    {
        if (reason == "") ShowWantedTarget();
        else ShowMessageToPlayer(reason);
    }

    /// <summary>Why the card can't hit the player.</summary>
    protected ErrorCode ErrorOf(PlayerBase player)
    {
        var aimed = AimedAt(player);
        var result = MapTargetCompter.isViableTarget(Battle.runtimeModel, aimed, Card.GetTargetType());
        if (result.IsGeneralSuccsess() && !IsInReach(player)) return ErrorCode.OutOfRange;
        if (result.IsGeneralSuccsess()) return Card.IsEffectiveAt(Battle.runtimeModel, aimed) ? ErrorCode.None : ErrorCode.NoEffect;
        return result switch
        {
            GameOPResultCode.BattleCard_PlayerIsDeath => ErrorCode.IsDeath,
            GameOPResultCode.BattleCard_CannotSelectFreeze => ErrorCode.IsFreeze,
            _ => ErrorCode.NotValid,
        };
    }
}
