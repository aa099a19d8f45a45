using Engine;

namespace ZarnGame.Battle;

/// <summary>The island under a battle's board.</summary>
public class BattlePrefab_Plane : Component
{
    [Part] public SpriteRenderer sprite = null!;
}
