using System.Collections;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Lets its picture flash for a while.</summary>
[NeedsRect]
public class UI_IconFlash : Component
{
    [NotCopied] private Graphic? image;
    [NotCopied] private Animator? anim;

    /// <summary>A flash that runs already, or is still to come, is given up for this one.</summary>
    public void Flash(float animTime, float delayTime)
    {
        StopAllRoutines();
        StartRoutine(Run(animTime, delayTime));
    }

    /// <summary>The animation says how bright it is, from 0 to 1.</summary>
    public void FlashAmount(float amount)
    {
        if (image != null) image.OwnMaterial.SetFloat("_FlashAmount", amount);
    }

    protected override void OnCreated()
    {
        image = GetComponent<Graphic>();
        anim = GetComponent<Animator>();
    }

    private IEnumerator Run(float animTime, float delayTime)
    {
        yield return Wait.Seconds(delayTime);
        Tell("Flash");
        yield return Wait.Seconds(animTime);
        Tell("Stop");
    }

    private void Tell(string trigger)
    {
        if (anim != null) anim.SetTrigger(trigger);
    }
}
