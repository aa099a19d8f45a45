/*
 * Carries a wait in seconds and, unlike the other pauses, asks for a death check.
 */
namespace ZarnGame;

public class WaitSecDA : DisplayActionBase
{
    public float waitSec;

    public WaitSecDA(float waitSec) => this.waitSec = waitSec;

    public override bool ShouldCheckDeath => true;
}
