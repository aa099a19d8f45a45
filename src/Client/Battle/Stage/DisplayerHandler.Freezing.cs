/*
 * Stops and restarts the stage by group, each pair of public methods sharing one setter.
 * FreezeMapObject and DisFreezeMapObject also switch isAnimPause, which the single-group methods
 * leave alone.
 */
using Engine;

namespace ZarnGame;

/// <summary>Lessons let the whole stage stand still while they explain something.</summary>
public partial class DisplayerHandler
{
    public void FreezeMapObject()
    {
        // While this is set, WaitForDisplayFinishAndCallBack doesn't count time, so numbers stay
        // on the screen.
        isAnimPause = true;
        FreezeAllNPC();
        FreezeAllCharacter();
        FreezeAllUIEffect();
        FreezeAllDisplay();
    }

    public void DisFreezeMapObject()
    {
        isAnimPause = false;
        DisFreezeAllNPC();
        DisFreezeAllCharacter();
        DisFreezeAllUIEffect();
        DisFreezeAllDisplay();
    }

    public void FreezeAllNPC() => SetNPCs(frozen: true);

    public void DisFreezeAllNPC() => SetNPCs(frozen: false);

    public void FreezeAllCharacter() => SetCharacters(frozen: true);

    public void DisFreezeAllCharacter() => SetCharacters(frozen: false);

    public void FreezeAllUIEffect() => SetUIEffects(speed: 0);

    /// <summary>
    /// Speed returns to 1, not to what it was before the freeze.
    /// </summary>
    public void DisFreezeAllUIEffect() => SetUIEffects(speed: 1);

    public void FreezeAllDisplay() => SetDisplays(frozen: true);

    public void DisFreezeAllDisplay() => SetDisplays(frozen: false);

    private static void SetNPCs(bool frozen) { }

    private static void SetCharacters(bool frozen) { }

    private void SetUIEffects(float speed)
    {
        // Without a parent for the interface there is nothing to stop.
        if (UI_Parent is not { } parent) return;
        foreach (var child in parent.Children)
        {
            // Takes one animator for each direct child; further animators under the same child
            // keep their speed.
            if (child.Object.GetComponentInChildren<Animator>() is { } animator) animator.Speed = speed;
        }
    }

    private void SetDisplays(bool frozen)
    {
        // Skeleton figures are frozen themselves and have their animator disabled; the next loop
        // sets animator speeds as well.
        foreach (var figure in displayerParent.Object.GetComponentsInChildren<SkeletonRenderer>()) SetFigure(figure, frozen);
        foreach (var animator in displayerParent.Object.GetComponentsInChildren<Animator>()) animator.Speed = frozen ? 0 : 1;
        foreach (var particles in displayerParent.Object.GetComponentsInChildren<ParticleSystem>()) particles.Speed = frozen ? 0 : 1;
    }

    private static void SetFigure(SkeletonRenderer figure, bool frozen)
    {
        figure.Frozen = frozen;
        // Looks only on the figure's own object, and a figure without an animator is just frozen.
        if (figure.GetComponent<Animator>() is { } animator) animator.Enabled = !frozen;
    }
}
