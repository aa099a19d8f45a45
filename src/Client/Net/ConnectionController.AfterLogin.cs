using System.Collections;
using Engine;

namespace ZarnGame;

/// <summary>
/// Actions that take the screen one after another, such as the popups after a login. Each calls <see cref="RunAction"/> when it is
/// done. A screen that must not be interrupted clears <see cref="commandCanRunImmediately"/> and calls it when it closes.
/// </summary>
public partial class ConnectionController
{
    public bool commandCanRunImmediately;

    private readonly CustomMinHeap BufferedCommand = new();

    /// <summary>The smallest priority runs first. An action whose priority is already waiting is dropped.</summary>
    public void StoreActionOrExecuteRightAway((int priority, Action action) entry)
    {
        if (commandCanRunImmediately) entry.action();
        else BufferedCommand.Add(entry);
    }

    /// <summary>Runs the next waiting action. If none is left, later ones run at once.</summary>
    public void RunAction()
    {
        if (BufferedCommand.Count == 0) commandCanRunImmediately = true;
        else BufferedCommand.ExtractDominating().action();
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
