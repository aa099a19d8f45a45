using Engine;

namespace ZarnGame.Ui;

/// <summary>What a touch leaves on the screen, also while the game's time stands still.</summary>
public class ClickEffect : Component
{
    public List<ParticleSystem> psList = [];

    protected override void OnCreated()
    {
        foreach (var particles in psList)
        {
            if (particles != null) particles.RealTime = true;
        }
    }
}
