/*
 * Reports TF0108 where a written type could be replaced by var without changing the variable's
 * type. CheckVariable handles declarations with an initializer and CheckLoop handles foreach; each
 * finds the type that var would infer and leaves the comparison to Report. Forms that don't permit
 * var, or whose value depends on the written type, are sorted out before that. It keeps no state,
 * so callbacks may run concurrently.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Analyzers;

/// <summary>Wants <c>var</c> for a local variable wherever it means the same type.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class VarAnalyzer : DiagnosticAnalyzer
{
    private const string Message = "Declare the variable with var";
    private static readonly DiagnosticDescriptor Rule = new("TF0108", Message, Message, "Style", DiagnosticSeverity.Warning, isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => ImmutableArray.Create(Rule);

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        // This kind of node also covers the variables of for and using, and those of fields and
        // events, which CheckVariable drops.
        context.RegisterSyntaxNodeAction(CheckVariable, SyntaxKind.VariableDeclaration);
        context.RegisterSyntaxNodeAction(CheckLoop, SyntaxKind.ForEachStatement);
    }

    private static void CheckVariable(SyntaxNodeAnalysisContext context)
    {
        var declaration = (VariableDeclarationSyntax)context.Node;
        // The language forbids var for fields, constants and fixed pointers.
        if (declaration.Type.IsVar || declaration.Parent is BaseFieldDeclarationSyntax or FixedStatementSyntax or LocalDeclarationStatementSyntax { IsConst: true }) return;
        // Nor does var allow several variables in one declaration or one without a value.
        if (declaration.Variables.Count != 1 || declaration.Variables[0].Initializer?.Value is not { } value || TakesItsTypeFromTheTarget(value)) return;
        var model = context.SemanticModel;
        // Takes the value's own type, not the one it is converted to. So int x = 1 is reported,
        // while long x = 1 stays: var would make it an int.
        Report(context, declaration.Type, model.GetTypeInfo(value, context.CancellationToken).Type);
    }

    private static void CheckLoop(SyntaxNodeAnalysisContext context)
    {
        var loop = (ForEachStatementSyntax)context.Node;
        // The element type is what the collection yields before any cast to the loop variable. A
        // loop that names a derived type therefore keeps it, as var would lose the cast.
        if (!loop.Type.IsVar) Report(context, loop.Type, context.SemanticModel.GetForEachStatementInfo(loop).ElementType);
    }

    private static void Report(SyntaxNodeAnalysisContext context, TypeSyntax written, ITypeSymbol? inferred)
    {
        var type = context.SemanticModel.GetTypeInfo(written, context.CancellationToken).Type;
        // The default comparer ignores nullable annotations, so string? and string count as the
        // same type.
        if (inferred is not null && SymbolEqualityComparer.Default.Equals(type, inferred)) context.ReportDiagnostic(Diagnostic.Create(Rule, written.GetLocation()));
    }

    /// <summary>
    /// True for values that get their type, or part of it, from the variable. With var, new() and
    /// null wouldn't compile, and stackalloc would give a pointer instead of a Span. Parentheses
    /// and the ! operator are looked through, so null! counts as null; of a conditional, one such
    /// branch is enough.
    /// </summary>
    private static bool TakesItsTypeFromTheTarget(ExpressionSyntax value) => value switch
    {
        ParenthesizedExpressionSyntax inner => TakesItsTypeFromTheTarget(inner.Expression),
        PostfixUnaryExpressionSyntax forgiven when value.IsKind(SyntaxKind.SuppressNullableWarningExpression) => TakesItsTypeFromTheTarget(forgiven.Operand),
        ConditionalExpressionSyntax choice => TakesItsTypeFromTheTarget(choice.WhenTrue) || TakesItsTypeFromTheTarget(choice.WhenFalse),
        SwitchExpressionSyntax or ImplicitObjectCreationExpressionSyntax or CollectionExpressionSyntax or AnonymousFunctionExpressionSyntax
            or InitializerExpressionSyntax or StackAllocArrayCreationExpressionSyntax or ImplicitStackAllocArrayCreationExpressionSyntax
            or RefExpressionSyntax => true,
        _ => value.IsKind(SyntaxKind.DefaultLiteralExpression) || value.IsKind(SyntaxKind.NullLiteralExpression),
    };
}
