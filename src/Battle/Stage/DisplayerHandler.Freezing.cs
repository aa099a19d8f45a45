/*
 * Stops and restarts motion on the stage in four groups: NPCs, player tokens, effects under
 * UI_Parent and displays under displayerParent. FreezeMapObject and DisFreezeMapObject set
 * isAnimPause and then run through the groups. The methods for a single group can be called alone,
 * but they leave that flag as it is.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Lessons let the whole stage stand still while they explain something.</summary>
public partial class DisplayerHandler
{
    public void FreezeMapObject()
    {
        // GetAnimationObject reads this flag and calls FreezeAllDisplay, so an effect created
        // during the pause stands still too.
        isAnimPause = true;
        FreezeAllNPC();
        FreezeAllCharacter();
        FreezeAllUIEffect();
        FreezeAllDisplay();
    }

    public void DisFreezeMapObject()
    {
        // If the flag stayed set, the next effect created would stop all displays again.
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

    public void DisFreezeAllUIEffect() => SetUIEffects(speed: 1);

    public void FreezeAllDisplay() => SetDisplays(frozen: true);

    public void DisFreezeAllDisplay() => SetDisplays(frozen: false);

    private static void SetNPCs(bool frozen)
    {
        foreach (var npc in ChildrenOf(ClientBattleControllerBase.Instance?.transNPC))
        {
            if (npc.GetComponentInChildren<SkeletonRenderer>() is { } figure) SetFigure(figure, frozen);
            if (npc.GetComponentInChildren<ParticleSystem>() is { } particles) particles.Speed = frozen ? 0 : 1;
        }
    }

    private static void SetCharacters(bool frozen)
    {
        foreach (var character in ChildrenOf(ClientBattleControllerBase.Instance?.transPlayers))
        {
            if (character.GetComponentInChildren<SkeletonRenderer>() is { } figure) SetFigure(figure, frozen);
        }
    }

    private void SetUIEffects(float speed)
    {
        foreach (var child in ChildrenOf(UI_Parent))
        {
            if (child.GetComponentInChildren<Animator>() is { } animator) animator.Speed = speed;
        }
    }

    /// <summary>
    /// Searches the whole tree below displayerParent, where GetAnimationObject puts new effects.
    /// Those moved to UI_Parent afterwards, such as speech bubbles, belong to SetUIEffects instead.
    /// </summary>
    private void SetDisplays(bool frozen)
    {
        foreach (var figure in displayerParent.Object.GetComponentsInChildren<SkeletonRenderer>()) SetFigure(figure, frozen);
        foreach (var animator in displayerParent.Object.GetComponentsInChildren<Animator>()) animator.Speed = frozen ? 0 : 1;
        foreach (var particles in displayerParent.Object.GetComponentsInChildren<ParticleSystem>()) particles.Speed = frozen ? 0 : 1;
    }

    /// <summary>
    /// The skeleton and an Animator on the same object are stopped together, and both must be
    /// released again for the figure to move.
    /// </summary>
    private static void SetFigure(SkeletonRenderer figure, bool frozen)
    {
        figure.Frozen = frozen;
        if (figure.GetComponent<Animator>() is { } animator) animator.Enabled = !frozen;
    }
}
