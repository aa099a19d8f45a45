using Engine;

namespace ZarnGame.Ui;

public static class UIUtility
{
    /// <summary>Waits for the first one to be chosen; <c>null</c> if the token is cancelled first.</summary>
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
