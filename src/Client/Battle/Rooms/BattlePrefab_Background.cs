using Engine;

namespace ZarnGame;

/// <summary>What is seen behind a battle's island.</summary>
public class BattlePrefab_Background : Component
{
    [Part] public Camera camera = null!;
    [Part] public SpriteRenderer sprite = null!;
}
