using System.Diagnostics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Shows the first picture until the packaged content is read, then hands over to the <see cref="ZarnGameManager"/>.</summary>
public sealed class GameLoading(StartProgress progress, Task<TableSet> packagedTables) : Component
{
    /// <summary>A quick start goes from the first picture straight to the lobby; drawing the loading screens in between would only delay it.</summary>
    private const double LongestHold = 1;

    private readonly CancellationTokenSource ending = new();

    protected override void OnStarted() => Load().Forget();

    protected override void OnDestroyed() => ending.Cancel();

    private async Task Load()
    {
        try
        {
            // Not waited for, because a quick start never shows them.
            PreLoginPanel.PreparePictures(GameLanguage.Chosen).Forget();
            GameContext.Current.Tables = await packagedTables;
            // The window appears only with its first picture.
            await Delay.NextFrame(ending.Token);
            World.Current.Picture.Hold(until: Clock.RealTime + LongestHold);
            GameStart.Launch();
            StaticDataGetter.Templates.Instantiate(nameof(ClickEffectManager), Screens.myCanvas.Transform);
            progress.Object.Active = false;
            GetComponent<StartPicture>()!.Enabled = false;
            Object.AddComponent<RemovedAfterLogin>();
        }
        catch (OperationCanceledException) when (ending.IsCancellationRequested)
        {
            // The window was closed meanwhile.
        }
        catch (Exception fault)
        {
            Log.Error($"The game can't start: {fault.Message}");
            progress.ShowFault(fault);
        }
    }

    /// <summary>Shows the picture once more, behind the first screen of the game while that fades in.</summary>
    private sealed class RemovedAfterLogin : Component
    {
        private const float FadeSeconds = 0.5f;

        protected override void OnLateFrame()
        {
            if (!ConnectionController.Instance.IsPlayerLoaded) return;
            Enabled = false;
            GetComponent<StartPicture>()!.Enabled = true;
            World.Current.Picture.Release();
            Destroy(Object, FadeSeconds);
            WarmUp.Start().Forget();
            using var process = Process.GetCurrentProcess();
            Log.Info($"The first screen is built {(TimeProvider.System.GetLocalNow() - process.StartTime).TotalMilliseconds:0} ms after the process began");
        }
    }
}
