using Engine;

namespace ZarnGame;

/// <summary>Gets the game ready behind its first picture: tables, the player's texts, and all sprites.</summary>
public sealed class GameLoading(StartProgress progress, Action findContent) : Component
{
    private readonly SpriteShare sprites = new();
    private readonly CancellationTokenSource ending = new();

    protected override void OnStarted() => Load().Forget();

    protected override void OnFrame() => progress.Share = sprites.Value;

    protected override void OnDestroyed() => ending.Cancel();

    private async Task Load()
    {
        try
        {
            // The picture comes first: what follows takes all processors.
            await StartPicture.Prepare();
            await Delay.NextFrame(ending.Token);
            var language = GameLanguage.Chosen;
            await Task.Run(findContent, ending.Token);
            await GameExcelManagerLoader.InitialExcelManagersAsync();
            await GameExcelManagerLoader.InitialLocalizationAsync(language);
            await GameSprites.Store.Prepare(sprites, ending.Token);
            progress.Object.Active = false;
        }
        catch (OperationCanceledException) when (ending.IsCancellationRequested)
        {
            // The window was closed meanwhile.
        }
        catch (Exception fault)
        {
            Log.Error($"The game can't start: {fault.Message}");
            progress.ShowFault(fault.Message);
        }
    }

    /// <summary>Told by workers, read once per frame.</summary>
    private sealed class SpriteShare : IProgress<float>
    {
        private volatile float value;

        public float Value => value;

        // Workers overtake each other between counting and telling.
        public void Report(float share) => value = Math.Max(value, share);
    }
}
