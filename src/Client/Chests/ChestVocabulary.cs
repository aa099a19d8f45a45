/*
 * Gives tutorials values to test about the player's chests, and an action that opens the chest
 * still waiting to be opened. The values are worked out when they are asked for; those that look
 * for a single chest give null when none fits. Pending links both halves: one condition reports it
 * and OpenPendingChest sends it, while Refused holds back a chest that was already tried.
 */
using System.Numerics;
using Engine;
using static ZarnGame.ETutorialActionType;
using static ZarnGame.ETutorialConditionType;

namespace ZarnGame.Client;

internal sealed class ChestVocabulary : TutorialVocabulary
{
    /// <summary>A chest is tried again only after a success, so that one which the server refuses doesn't lock the player out of the lobby.</summary>
    private static readonly WorldLocal<ChestDBEntity?> Refused = new();

    /// <summary>
    /// The text argument is a chest type in the first three entries and is ignored in the others.
    /// </summary>
    protected override Dictionary<ETutorialConditionType, Func<string, object?>> OwnValues => new()
    {
        [ChestCount] = type => OfType(type).Count(),
        [TypeChest_Status] = type => OfType(type).FirstOrDefault()?.ActiveStatus,
        [TypeChest_CountDownTime] = type => OfType(type).FirstOrDefault() is { } chest ? Math.Round(chest.RemainingTime.TotalSeconds) : null,
        [Chest_Cycle_Countdown_HasTime] = _ => LastStarted is { IsCountingDown: true } chest ? chest.ChestTypeID : null,
        [Chest_Cycle_Countdown_ZeroTime] = _ =>
            LastStarted is { ActiveStatus: EChestActiveStatus.Cycle_Countdown, IsChestCountComplete: true } chest ? chest.ChestTypeID : null,
        [Chest_IsOpening] = _ => LastStarted is { ActiveStatus: EChestActiveStatus.IsOpening } chest ? chest.ChestTypeID : null,
        [Permanent_HasOpeningChest] = _ => Pending is not null,
    };

    protected override Dictionary<ETutorialActionType, Action<TutorialActionData>> OwnActions => new()
    {
        [OpenPendingChest] = With(() => Pending, chest =>
        {
            // Set before the request goes out, so the same chest isn't pending while the answer is
            // awaited. Only a success clears it.
            Refused.Value = chest;
            if (MainPanel.Loaded is { } lobby) lobby.SetStartPos(Vector3.Zero);
            new OpenChestRequestAndResponseHandler(chest.Key, static answer =>
            {
                if (answer.ResultCode.IsGeneralSuccsess()) Refused.Value = null;
            }).Send();
        }),
    };

    /// <summary>
    /// After a failed try of one chest this stays null for that chest, while a different one is
    /// still offered.
    /// </summary>
    private static ChestDBEntity? Pending => Player.ChestBeingOpened is { } chest && chest != Refused.Value ? chest : null;

    /// <summary>
    /// Goes by the order of playerChest and compares no start times.
    /// </summary>
    private static ChestDBEntity? LastStarted => OfType("").LastOrDefault(static chest => chest.ActiveStatus != EChestActiveStatus.Cycle_Idle);

    /// <param name="type">Empty for all chests.</param>
    private static IEnumerable<ChestDBEntity> OfType(string type) => Player.playerChest?.Values.Where(chest => type == "" || chest.ChestTypeID == type) ?? [];
}
