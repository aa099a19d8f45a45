using System.Collections;
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Actions that take the screen one after another, such as the popups after a login. Each calls <see cref="RunAction"/> when it is
/// done. A screen that must not be interrupted calls <see cref="HoldActions"/>, and <see cref="RunAction"/> when it closes. During a search or
/// a battle they wait by themselves.
/// </summary>
public partial class ConnectionController
{
    private readonly CustomMinHeap BufferedCommand = new();
    private bool isHeld = true;

    public bool commandCanRunImmediately => !isHeld && BattleFlow.Instance.Place == PlayerPlace.Lobby;

    /// <summary>The smallest priority runs first. An action whose priority is already waiting is dropped.</summary>
    public void StoreActionOrExecuteRightAway((int priority, Action action) entry)
    {
        if (commandCanRunImmediately) entry.action();
        else BufferedCommand.Add(entry);
    }

    /// <returns>False if they are held already; whoever did so will let them go on.</returns>
    public bool HoldActions()
    {
        var wasFree = !isHeld;
        isHeld = true;
        return wasFree;
    }

    /// <summary>Runs the next waiting action. If none is left, later ones run at once.</summary>
    public void RunAction()
    {
        isHeld = false;
        ResumeActions();
    }

    /// <summary>The player is back in the lobby: the next waiting action runs, unless a screen holds it.</summary>
    public void ResumeActions()
    {
        if (!commandCanRunImmediately || BufferedCommand.Count == 0) return;
        isHeld = true;
        BufferedCommand.ExtractDominating().action();
    }

    /// <summary>Waits half a second, despite its name.</summary>
    public void WaitOneSecondThenRunAction() => StartRoutine(RunActionAfter(0.5f));

    public void ClearBuffer() => BufferedCommand.Clear();

    private IEnumerator RunActionAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        RunAction();
    }
}
