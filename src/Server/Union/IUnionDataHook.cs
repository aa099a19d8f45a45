namespace ZarnGame.Server;

/// <summary>Adds to what members get of their own union, with the player data and with every union event.</summary>
public interface IUnionDataHook
{
    /// <param name="view">A copy that is sent and then dropped; its record and members are filled in.</param>
    void AddToUnionData(UnionData view);
}
