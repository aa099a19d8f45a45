namespace ZarnGame.Client;

/// <summary>A battle in which a lesson can allow the player only the inputs of one step.</summary>
public interface IForcingBattle
{
    bool SetIsForceAction { set; }
    int SetCurrentForceActionID { set; }
}
