using Engine;

namespace ZarnGame;

/// <summary>What is seen behind a battle's island.</summary>
public class BattlePrefab_Background : Component
{
    public Camera camera = null!;
    public SpriteRenderer sprite = null!;
}
