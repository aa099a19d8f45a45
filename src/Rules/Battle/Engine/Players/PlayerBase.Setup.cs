namespace ZarnGame;

public partial class PlayerBase
{
    /// <param name="seed">The battle's, so that every side shuffles alike.</param>
    public void init(int seed) => throw new NotImplementedException();

    public void initAllCard() => throw new NotImplementedException();

    public void ReplaceCardInDeck() => throw new NotImplementedException();

    public void SetCircularDirection(FullMapData map) => throw new NotImplementedException();

    /// <summary>The copy for look-aheads; the model's copy sets its slot.</summary>
    public PlayerBase CopyForAI() => throw new NotImplementedException();
}
