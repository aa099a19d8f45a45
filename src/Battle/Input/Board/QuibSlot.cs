using Engine;

namespace ZarnGame.Battle;

/// <summary>The mark of one cell of the board.</summary>
public class QuibSlot : ZarnGameObject
{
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
        Appear();
    }

    /// <summary>What the card would hit if it were played now is red, whatever else the mark tells.</summary>
    public void SetHit(bool isHit)
    {
        if (this.isHit == isHit) return;
        this.isHit = isHit;
        if (QuibSlotController.instance is { } marks && marks.ColorOf(isHit ? EQuibSlotColor.Red : color) is { } shown) backMesh.Color = shown;
        if (isHit && color == EQuibSlotColor.NotShow) Appear();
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
