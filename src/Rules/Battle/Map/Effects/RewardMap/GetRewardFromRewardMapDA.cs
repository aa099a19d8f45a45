namespace ZarnGame;

/// <summary>Shows what the slot of a reward map gave. The battle's state does not change.</summary>
public class GetRewardFromRewardMapDA(EWordType wordType, int quantity) : DisplayActionBase
{
    public EWordType wordType = wordType;
    public int quantity = quantity;
}
