using Engine;

namespace ZarnGame.Ui;

/// <summary>Writes the game's time where errors are seen.</summary>
public class S123 : Component
{
    public void Test() => Log.Error($"{Clock.GameTime}");
}
