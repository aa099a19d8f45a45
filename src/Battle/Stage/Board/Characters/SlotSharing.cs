using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Moves a figure aside while other tokens stand on its slot, so that all of them can be seen.</summary>
public class SlotSharing : Component
{
    private const float SameSlot = 2;
    private const float Speed = 40;

    /// <summary>To the right on the screen.</summary>
    private static readonly Vector3 Aside = Vector3.Normalize(new(1, 0, 1));

    [NotCopied] private BattleCharacter token = null!;

    protected override void OnCreated() => token = GetComponentInParent<BattleCharacter>()!;

    protected override void OnFrame()
    {
        var wanted = Aside * Offset();
        var way = wanted - Transform.LocalPosition;
        if (way == Vector3.Zero) return;

        var step = Speed * Clock.FrameTime;
        Transform.LocalPosition = way.Length() <= step ? wanted : Transform.LocalPosition + Vector3.Normalize(way) * step;
    }

    private float Offset()
    {
        if (ClientBattleControllerBase.Instance is not { } battle) return 0;

        var (count, place) = (0, -1);
        foreach (var other in battle.playerBehaList)
        {
            if (other == null || !other.Object.Active || Vector3.Distance(other.Transform.Position, token.Transform.Position) > SameSlot) continue;
            if (other == token) place = count;
            count++;
        }

        // Dummies of previews aren't in the list.
        return place < 0 ? 0 : (place - (count - 1) / 2f) * (count > 2 ? 6 : 7.6f);
    }
}
