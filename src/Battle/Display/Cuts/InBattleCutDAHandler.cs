/*
 * Runs the battle's opening as a list of cuts, some of which are placeholders known by name. Open
 * registers what the slots and players do under these names through Perform, resets the cuts,
 * waits for the input panel and then lets Play run the list. The order matters: the real cuts must
 * be registered before the list is played. Leaving the battle cancels the list and takes the
 * registered cuts away.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Opens the battle: the players arrive on the board, and its slots show what they do.</summary>
public class InBattleCutDAHandler : ClientDAHandlerBase<InBattleCutDA>
{
    private const string Slots = "MapSlot";
    private const string Players = "PlayerCreate";
    private const string Blocks = "PlayerBarTween";

    /// <summary>Seconds until the players have arrived.</summary>
    private const double Arrival = 1;

    private const float TagTime = 2;
    private static readonly Vector3 TagUnderHead = new(0, -7, 0);

    protected override IEnumerator ExecuteDAInternal(InBattleCutDA action, ClientBattleControllerBase controller)
    {
        yield return Open(controller, bringsPlayers: true);
        FinishHandler(action);
    }

    /// <summary>
    /// Can be run without an action. If bringsPlayers is false, the players' cut is still
    /// registered but ends at once, and the tokens stay as they are.
    /// </summary>
    public static IEnumerator Open(ClientBattleControllerBase controller, bool bringsPlayers)
    {
        controller.RefreshInputs(EUIType.Hand | EUIType.Skill | EUIType.Info);
        var cuts = InBattleCutCreater.Instance.CreateCut();
        Perform(controller, Slots, cancel => RevealSlots(controller, cancel));
        Perform(controller, Players, cancel => bringsPlayers ? BringPlayers(controller, cancel) : Task.CompletedTask);
        // A spectator's panel has faded in as a whole.
        if (controller.IsSpectated) Perform(controller, Blocks, static _ => Task.CompletedTask);
        CutSystem.Instance.ResetCuts(cuts);
        yield return ShowPanel(controller);
        yield return Play(controller, cuts);
    }

    /// <summary>Teleports a player's token to its start.</summary>
    public static void Bring(ClientBattleControllerBase controller, int index)
    {
        // A player without a token is skipped; start points are counted like players.
        if (controller.GetCharacter(index) is not { } character) return;
        var model = controller.runtimeModel;
        var start = model.mapData.startPoints[index];
        DisplayerHandler.Instance.SetEffect(controller.LooksOwn(index) ? TriggerEvent.Teleport : TriggerEvent.TeleportRival, new Vector2(start.x, start.y));
        character.EnterBattle(start);
        // Comes after EnterBattle, so that the head's position is already the one at the start.
        if (controller.IsSelf(index)) DisplayerHandler.Instance.CreateYouTag(index, model.players.Count, character.headPos.Position + TagUnderHead, TagTime);
    }

    /// <summary>Spectators have no input panel.</summary>
    private static Task ShowPanel(ClientBattleControllerBase controller)
    {
        // The panel calls SetResult when it is shown, and must do so just once, as a second call
        // would throw.
        var shown = new TaskCompletionSource();
        if (controller.GetInputPanel() is { } panel) panel.Anim_ShowPanel(shown.SetResult);
        else shown.SetResult();
        return shown.Task;
    }

    /// <summary>
    /// Registers a real cut under a placeholder's name and removes it once it has played. If play
    /// fails or is cancelled, the line after it is skipped and the removal is left to the
    /// controller's end. Remove can thus run a second time for a cut that is already gone.
    /// </summary>
    private static void Perform(ClientBattleControllerBase controller, string name, Func<CancellationToken, Task> play)
    {
        var cut = new EventCut();
        cut.PlayEvent += async cancel =>
        {
            await play(cancel);
            Remove();
        };
        DummyCut.AddRealCut(name, cut);
        // A battle that is left during its opening never gets to its last steps.
        controller.OnDestroyEvent += Remove;

        void Remove() => DummyCut.RemoveRealCut(name, cut);
    }

    /// <summary>A step that fails is skipped with those after it; the battle begins all the same.</summary>
    private static async Task Play(ClientBattleControllerBase controller, List<ICut> cuts)
    {
        // Cancelled when the controller is destroyed. A cancellation isn't logged but passed on to
        // the caller.
        using var end = new CancellationTokenSource();
        controller.OnDestroyEvent += end.Cancel;
        try
        {
            await CutSystem.Instance.ExecuteCuts(cuts, end.Token);
        }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            Log.Error("The battle's opening broke off", fault);
        }
        finally
        {
            // Has to happen before the source is disposed at the method's end, since Cancel on a
            // disposed source throws.
            controller.OnDestroyEvent -= end.Cancel;
        }
    }

    private static async Task BringPlayers(ClientBattleControllerBase controller, CancellationToken cancel)
    {
        // All tokens set out in the same moment; the one wait after the loop covers them together.
        for (var index = 0; index < controller.playerBehaList.Count; index++) Bring(controller, index);
        await Delay.Seconds(Arrival, cancel);
    }

    private static async Task RevealSlots(ClientBattleControllerBase controller, CancellationToken cancel)
    {
        var shown = controller.dataModel.mapData.GetAllSlots().FindAll(static slot => !StageSearch.IsNoneSlot(slot.SlotEffect));
        // With no slot to reveal, no effect would ever call back, and the wait below would not
        // end.
        var hasStruck = shown.Count == 0;
        foreach (var slot in shown)
        {
            var effect = DisplayerHandler.Instance.SetEffect("SlotTransform", new Vector2(slot.x, slot.y), _ => hasStruck = true);
            // An effect that wasn't created can't call back either, so it counts as having struck.
            if (effect == null) hasStruck = true;
        }
        // The first effect to strike is enough: then all slots show what they do, without waiting
        // for the others.
        await Delay.Until(() => hasStruck, cancel);
        controller.ShowSlotEffects();
    }
}
