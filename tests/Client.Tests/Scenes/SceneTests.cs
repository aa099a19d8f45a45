namespace ZarnGame;

public class SceneTests
{
    /// <summary>An exception or a logged error anywhere fails it too. src/Ui/Scenes/README.md explains the faults.</summary>
    [EveryScene]
    public void EverySceneDoesItsStepsAndPassesTheScreenCheck(string name)
    {
        var faults = new SceneCheck(() => SceneCatalog.Make(name)!, SceneCheck.DefaultPictureFolder).Run();

        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }
}
