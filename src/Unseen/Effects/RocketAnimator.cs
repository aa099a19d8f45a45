/*
 * Passes a value moved by the clip to the animator in every frame, and watches the rocket's height
 * to set off the burst once. The particles are looked up and put into their charging state at the
 * start.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>A rocket whose clip says how hard it burns. It bursts when it has come down to the object named "Plane".</summary>
public class RocketAnimator : Component
{
    public ParticleSystem? RocketCharge;
    public ParticleSystem? RocketFly;
    public ParticleSystem? Explosion1;
    public ParticleSystem? Explosion2;
    public SceneObject? Explosionobject;

    /// <summary>Moved by the clip.</summary>
    [NotCopied] public float f;

    [NotCopied] private Animator? animator;
    [NotCopied] private SceneObject? plane;

    protected override void OnStarted()
    {
        animator = GetComponent<Animator>();
        // Takes the first object of that name in the whole world. If there is none, the rocket
        // never bursts.
        plane = Object.World.AllObjects().FirstOrDefault(static thing => thing.Name == "Plane");
        // These three lookups replace what was assigned before, with null if the child is missing.
        // Explosion2 and Explosionobject keep their assigned values.
        RocketCharge = Find("P_ChargeSmoke");
        RocketFly = Find("P_FlySmoke");
        Explosion1 = Find("P_EXSmoke");
        if (RocketCharge != null) RocketCharge.Play();
        foreach (var later in new[] { RocketFly, Explosion1, Explosion2 })
        {
            if (later != null) later.Stop();
        }
    }

    protected override void OnFrame()
    {
        if (animator != null) animator.SetFloat("Shoot", f);
        // Compares heights only. With the plane at Y 0, a rocket at 0.1 goes on and one at 0
        // bursts.
        if (plane == null || Transform.Position.Y > plane.Transform.Position.Y) return;
        if (Explosionobject != null) Explosionobject.Active = true;
        if (Explosion2 != null) Explosion2.Play();
        Log.Info(plane.Name);
        // Forgetting the plane marks the burst as done, or it would start again in every frame
        // below the plane.
        plane = null;
    }

    private ParticleSystem? Find(string child) => Object.Find(child) is { } found ? found.GetComponent<ParticleSystem>() : null;
}
