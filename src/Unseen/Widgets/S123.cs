using Engine;

namespace ZarnGame.Unseen;

/// <summary>Writes the game's time where errors are seen.</summary>
public class S123 : Component
{
    public void Test() => Log.Error($"{Clock.GameTime}");
}
