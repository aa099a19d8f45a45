using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>A card back that stands for the deck on the versus screen.</summary>
[NeedsRect]
public class SingleCardInPreBattlePop : Component
{
    private const float ArrivalScale = 0.2f;

    public int flyOrder;

    public Image Image => GetComponent<Image>()!;

    public void setAlpha(float alpha) => Image.Color = Image.Color.WithAlpha((byte)MathF.Round(255 * alpha));

    /// <summary>Flies to a world position, shrinking and fading.</summary>
    public void MoveTo(Vector3 position, float seconds, Action onArrival)
    {
        setAlpha(1);
        Transform.TweenPosition(position, seconds).Then(onArrival);
        Transform.TweenLocalRotation(Vector3.Zero, seconds);
        Transform.TweenScale(ArrivalScale, seconds).SetEase(Ease.QuintIn);
        Image.TweenAlpha(0, seconds).SetEase(Ease.Linear);
    }
}
