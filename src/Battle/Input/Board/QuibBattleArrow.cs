/*
 * Raises the inner arrow to a height for each kind of target, while QuibSlotController places the
 * outer object, so the height survives a new placement.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Points at what is being aimed at.</summary>
public class QuibBattleArrow : Component
{
    [Part] public SceneObject innerArrow = null!;
    public float heightSlot = 5;
    public float heightPlayer = 2;
    public float heightWonder = 5;

    public void SetAsSlot() => Raise(heightSlot);

    public void SetAsPlayer() => Raise(heightPlayer);

    public void SetAsWonder() => Raise(heightWonder);

    private void Raise(float height) => innerArrow.Transform.LocalPosition = new(0, height, 0);
}
