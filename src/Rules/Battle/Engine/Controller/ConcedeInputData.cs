namespace ZarnGame;

/// <summary>A concession that waits until the battle's own thread applies it.</summary>
public class ConcedeInputData
{
    public int playerIndex;
    public string playerKey = "";
    public EConcedeStatus concedeStatus;

    public override string ToString() => $"player={playerIndex},{playerKey}, status={concedeStatus}";
}
