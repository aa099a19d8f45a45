namespace ZarnGame.Unseen;

/// <summary>Somebody walks round and round on a small board.</summary>
public sealed class BoardTrialScene : Scene
{
    protected override void Build()
    {
        _ = new BoardStage(new(40, 0, 40), 54);
        StaticDataGetter.Templates.Instantiate(nameof(GameHandler));
    }
}
