using Engine;

namespace ZarnGame.Client;

/// <summary>The island under a battle's board.</summary>
public class BattlePrefab_Plane : Component
{
    [Part] public SpriteRenderer sprite = null!;
}
