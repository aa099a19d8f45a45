namespace ZarnGame;

/// <summary>The usual opponent with far more time to think, for surveys that look for what clever players find.</summary>
public class PlanningDecisionMaker : AIDecisionMakerBaseV2
{
    protected override int TrialsOfATurn => 1500;
}
