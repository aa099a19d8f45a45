using System.Numerics;

namespace ZarnGame.Battle;

using static BattlePlayerSelectOption;

public abstract partial class BattleBState_SkillBase
{
    private (UsingCardInput Cast, MapSlotCoordinate Slot, int Player, int Choice)? doubtfulTarget;

    /// <summary>Explains why the card can't be used with this input.</summary>
    /// <returns>null if it can; an empty text if the card just needs another kind of target.</returns>
    protected string? Refusal(UsingCardInput aimed) => Card.checkUsingForKestrade(Battle, aimed) switch
    {
        var code when code.IsGeneralSuccsess() => null,
        GameOPResultCode.BattleCard_TargetNotViable =>
            MapTargetCompter.GetViableTargetResult(Battle.dataModel, aimed, Card.GetTargetType()).getDisplayString(),
        GameOPResultCode.BattleCard_NoEffectThere => ExplainPointless(aimed),
        GameOPResultCode.BattleCard_DistanceNotViable and var code => code.getDisplayString(),
        _ => "",
    };

    /// <summary>
    /// Where the card would do nothing, a first click only says so. The next one there plays it all the same, because quests and scores count every card.
    /// </summary>
    /// <returns>Whether the player has been told.</returns>
    protected bool InsistsOn(UsingCardInput aimed)
    {
        if (!MayDoNothing(aimed)) return false;
        CardInput.mayDoNothing = IsClickedAgain(aimed);
        return CardInput.mayDoNothing;
    }

    /// <summary>Whoever would kill themselves is warned once, before the card is played.</summary>
    private bool DaresToDie() => IsTutorialNow || !Card.IsDeadlyForCaster(Battle.dataModel, CardInput) || IsClickedAgain(CardInput);

    protected string ExplainPointless(UsingCardInput aimed)
    {
        var reason = GameOPResultCode.BattleCard_NoEffectThere.getDisplayString();
        return MayDoNothing(aimed) ? $"{reason} {Localizer.GetLocalization("BattleScreen", "PlayAnyway")}" : reason;
    }

    private bool IsClickedAgain(UsingCardInput aimed)
    {
        var target = (CardInput, aimed.targetSlot, aimed.targetPlayerIndex, aimed.otherParam1);
        var isAgain = doubtfulTarget == target;
        doubtfulTarget = target;
        return isAgain;
    }

    /// <summary>Whether only the missing effect speaks against the target.</summary>
    protected bool MayDoNothing(UsingCardInput aimed)
    {
        if (IsTutorialNow || Card.IsEffectiveAt(Battle.dataModel, aimed)) return false;
        var insisting = aimed.Clone();
        insisting.mayDoNothing = true;
        return Card.checkUsing(Battle, insisting).IsGeneralSuccsess();
    }

    protected void ShowRefusal(Vector3 position, string reason)
    {
        if (reason == "") ShowWantedTarget(position);
        else ShowMessageToPlayer(position, reason);
    }

    /// <summary>Says it at the place, and on the bar, where it can still be read when the message has gone.</summary>
    protected void Refuse(Vector3 position, string reason)
    {
        ShowRefusal(position, reason);
        if (reason != "") Prompt(reason);
    }

    protected void Prompt(string text)
    {
        if (cardView != null) cardView.promptText.Content = text;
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
