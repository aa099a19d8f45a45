using Engine;

namespace ZarnGame.Ui;

/// <summary>Splits a picture in the middle: its animation moves the halves apart through the material.</summary>
[NeedsRect]
public class UpdateMaterialParamWithAnim : Component
{
    public Material? material;

    /// <summary>The picture that splits.</summary>
    public RawImage? picture;

    /// <summary>How far apart the halves are, moved by the animation.</summary>
    public float LeaveMiddle;
    [NotCopied] public Action? FinishAnimCallBack;
    [NotCopied] private Animator? anim;

    public void StartAnim()
    {
        if (anim is null || !anim.SetTrigger("Split")) FinishAnim();
    }

    /// <summary>The animation calls it at its end.</summary>
    public void FinishAnim() => FinishAnimCallBack?.Invoke();

    protected override void OnCreated() => anim = GetComponent<Animator>();

    protected override void OnLateFrame()
    {
        if (material != null) material.SetFloat("_LeaveOffset", LeaveMiddle);
    }
}
