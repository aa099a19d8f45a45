using System.Numerics;
using Engine;

namespace ZarnGame.Unseen;

/// <summary>Something that a <see cref="LineUpBar"/> moves into its row.</summary>
[NeedsRect]
public class LineUpUnit : Component
{
    /// <summary>Lower ones stand further left.</summary>
    public int CardPriority = 1;

    public RectTransform Rect => Object.Rect;

    /// <summary>Moves from where it stands. Also completes when the move is cancelled or replaced by another.</summary>
    public async Task PlayLineUp(Vector2 centre, float duration, CancellationToken token)
    {
        Object.Active = true;
        Object.KillTweens();
        try
        {
            await Transform.TweenLocalPosition(new(centre, 0), duration).AsTask(token);
        }
        catch (OperationCanceledException)
        {
            // A newer line-up has taken over.
        }
    }
}
