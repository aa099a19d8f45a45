namespace ZarnGame;

/// <summary>The kinds of wonders; the names are the keys of the wonder tables.</summary>
public enum EWonderType
{
    Empty = -1,
    TacticCenter = 0,
    MissileBase = 1,
    FinancialCenter = 2,
    ResearchCenter = 3,
}
