namespace MatchMaking;

/// <summary>For a binary search of the personality table: compares a row's rating with the search key's <c>MaxMeetELO</c>.</summary>
public class AIEloComparer : IComparer<AI_PersonalityExcelEntity>
{
    public int Compare(AI_PersonalityExcelEntity? x, AI_PersonalityExcelEntity? y) => Math.Sign(Nullable.Compare(x?.AI_ELO, y?.MaxMeetELO));
}
