namespace ZarnGame;

/// <summary>The base without type arguments, so that one collection can hold boards of different kinds.</summary>
public class LeaderBoardContainerPureBase
{
    public virtual List<LeaderBoardGeneral_ItemDBEntity> GetItemDBEntities() => [];

    public virtual int GetInRankItemCount() => 0;
}
