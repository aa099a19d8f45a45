using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Actions that take the screen one after another, such as the popups after a login. Each calls <see cref="RunAction"/> when it is
/// done. During a search, a battle, or while a screen <see cref="IHoldsActions">holds them</see>, they wait by themselves.
/// </summary>
public partial class ConnectionController
{
    private readonly CustomMinHeap BufferedCommand = new();
    private bool isHeld = true;

    public bool commandCanRunImmediately => !isHeld && BattleFlow.Instance.Place == PlayerPlace.Lobby && !IsHeldByScreen;

    private static bool IsHeldByScreen => OverlapUIManager.HasInstance
        && (IsHolding(Screens.currentPanel) || IsHolding(Screens.currentPopup) || Screens.previousPopUpStack is { Count: > 0 } below && below.Any(IsHolding));

    /// <summary>The smallest priority runs first. An action whose priority is already waiting is dropped.</summary>
    public void StoreActionOrExecuteRightAway((int priority, Action action) entry)
    {
        if (commandCanRunImmediately) entry.action();
        else BufferedCommand.Add(entry);
    }

    /// <summary>Until the next <see cref="RunAction"/>.</summary>
    public void HoldActions() => isHeld = true;

    /// <summary>Runs the next waiting action. If none is left, later ones run at once.</summary>
    public void RunAction()
    {
        isHeld = false;
        ResumeActions();
    }

    /// <summary>Runs the next waiting action as soon as nothing holds it. <see cref="OnFrame"/> looks, too.</summary>
    private void ResumeActions()
    {
        if (BufferedCommand.Count == 0 || !commandCanRunImmediately) return;
        isHeld = true;
        BufferedCommand.ExtractDominating().action();
    }

    /// <summary>Waits half a second, despite its name.</summary>
    public void WaitOneSecondThenRunAction() => StartRoutine(RunActionAfter(0.5f));

    public void ClearBuffer() => BufferedCommand.Clear();

    private static bool IsHolding(UIBase? screen) => screen is IHoldsActions { HoldsActions: true };

    private IEnumerator RunActionAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        RunAction();
    }
}
