/*
 * Plays a named animation of its skeleton in a loop, beginning with "Idle"; without a skeleton it
 * does nothing.
 */
using Engine;

namespace ZarnGame.Unseen;

#pragma warning disable CS8981 // Templates find the class by this name.
/// <summary>Lets a figure breathe.</summary>
public class test : Component
{
    public SkeletonRenderer? sgp;

    public void PlayAnim(string name)
    {
        if (sgp != null) sgp.Play(name, loop: true, track: 0);
    }

    protected override void OnStarted() => PlayAnim("Idle");
}
