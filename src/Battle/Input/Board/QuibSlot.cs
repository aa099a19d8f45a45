using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>The mark of one cell of the board.</summary>
public class QuibSlot : ZarnGameObject
{
    /// <summary>Multiplied with the ring's gold, it gives the red of a hit.</summary>
    private static readonly SKColor HitRing = new(0xFF, 0x38, 0xFF);

    public SceneObject? selectMesh;
    [Part] public Renderer backMesh = null!;
    [NotCopied] private EQuibSlotColor color;
    [NotCopied] private bool isHit;
    [NotCopied] private EQuibSlotColor delayColor;
    [NotCopied] private float delayLeft;

    private Animator? Animator => GetComponent<Animator>();

    /// <param name="delayTime">Seconds.</param>
    public void SetColor(EQuibSlotColor color, float delayTime)
    {
        if (delayTime <= 0) SetColorDirect(color);
        else
        {
            delayColor = color;
            delayLeft = delayTime;
        }
    }

    public virtual void SetColorDirect(EQuibSlotColor color)
    {
        delayLeft = 0;
        if (QuibSlotController.instance is not { } marks || marks.ColorOf(color) is not { } shown) return;
        this.color = color;
        if (!isHit) backMesh.Color = shown;
        ColorRing();
        Appear();
    }

    /// <summary>What the card would hit if it were played now is red, whatever else the mark tells.</summary>
    public void SetHit(bool isHit)
    {
        if (this.isHit == isHit) return;
        this.isHit = isHit;
        if (QuibSlotController.instance is { } marks && marks.ColorOf(isHit ? EQuibSlotColor.Red : color) is { } shown) backMesh.Color = shown;
        ColorRing();
        if (isHit && color == EQuibSlotColor.NotShow) Appear();
    }

    /// <summary>Figures hide the middle of their slot, so the ring around a chosen slot that is hit is red, too.</summary>
    private void ColorRing()
    {
        if (selectMesh != null && selectMesh.GetComponent<Renderer>() is { } ring) ring.Color = isHit || color == EQuibSlotColor.Red ? HitRing : SKColors.White;
    }

    /// <summary>The mark grows out of its cell.</summary>
    private void Appear()
    {
        if (Animator is { IsActiveAndEnabled: true } animator) animator.SetTrigger("Start");
    }

    public void SetSelectMark(bool selectMark) => CardLooks.Show(selectMesh, selectMark);

    protected override void OnFrame()
    {
        if (delayLeft <= 0) return;
        delayLeft -= Clock.FrameTime;
        if (delayLeft <= 0) SetColorDirect(delayColor);
    }
}
