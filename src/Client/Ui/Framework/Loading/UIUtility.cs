using Engine;

namespace ZarnGame;

public static class UIUtility
{
    /// <summary>The first that is chosen from now on; none when the token is cancelled before.</summary>
    public static async Task<IUISelectable?> SelectObj(CancellationToken token, IUISelectable[] buttons)
    {
        using var linked = CancellationTokenSource.CreateLinkedTokenSource(token);
        try
        {
            List<Task> waits = [.. buttons.Select(button => PressButton(button, linked.Token)), TaskUtil.Cancel(linked.Token)];
            var first = await Task.WhenAny(waits);
            if (first is Task<IUISelectable> chosen) return await chosen;
            await first;
            return null;
        }
        catch (OperationCanceledException)
        {
            return null;
        }
        finally
        {
            // Those that were not chosen are not watched any longer.
            linked.Cancel();
        }
    }

    /// <summary>Ends when the element is chosen; what happened to it before doesn't count.</summary>
    public static async Task<IUISelectable> PressButton(IUISelectable button, CancellationToken token = default)
    {
        button.ResetEvent();
        while (!button.IsSelected) await Delay.NextFrame(token);
        return button;
    }
}
